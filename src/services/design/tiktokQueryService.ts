import { queryOptions } from '@tanstack/react-query';
import { CONFIG } from '@/config/config';
import { defaultHttpClient } from '@/services/clients/axiosConfig';

export const tiktokQueryService = {
  /** The markup with which TikTok shows one of its videos on other people's pages. */
  getEmbed: (videoUrl: string) =>
    queryOptions({
      queryKey: ['tiktok', videoUrl] as const,
      queryFn: async () => {
        const params = { url: videoUrl };
        const { data } = await defaultHttpClient.get(`${CONFIG.TIKTOK_URL}/oembed`, { params });
        if (typeof data?.html !== 'string') throw new Error('TikTok has no such video.');
        return data.html as string;
      },
    }),
};
