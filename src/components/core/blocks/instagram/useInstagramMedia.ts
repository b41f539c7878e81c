import { useQuery } from '@tanstack/react-query';
import { appDesignQueryService } from '@/services/design/appDesignQueryService';

/** A post, or one part of an album. */
export interface InstagramMedia {
  id: string;
  media_type?: 'VIDEO' | 'CAROUSEL_ALBUM' | 'IMAGE';
  /** Missing where Instagram keeps a film for itself, as for the music in it. */
  media_url?: string;
  /** The still picture of a video. */
  thumbnail_url?: string;
  caption?: string;
  username?: string;
  /** How many pictures and videos an album holds. */
  children_count?: number;
}

/** The shop's posts, or the parts of the album with this id; nothing until they are there. */
export function useInstagramMedia(albumId?: string, isWanted = true) {
  const { data, isFetching, refetch } = useQuery({
    ...appDesignQueryService.getInstagramMedia(albumId),
    ...(!isWanted && { enabled: false }),
  });
  const media = data?.data.data;
  return {
    media: Array.isArray(media) ? (media as InstagramMedia[]) : undefined,
    isFetching,
    refetch,
  };
}

/** A picture of the post: a video's own address shows none, and would load the whole film. */
export const pictureOf = ({ media_type, media_url, thumbnail_url }: InstagramMedia) =>
  media_type === 'VIDEO' ? thumbnail_url : media_url;
