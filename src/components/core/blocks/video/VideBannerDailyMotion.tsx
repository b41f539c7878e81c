import { useEffect, useRef } from 'react';
import { SkeletonVideo } from '@/components/video/SkeletonVideo';
import { useIsInFront } from '@/components/video/useIsInFront';
import { Webview } from '@/components/ui/Webview';
import { CONFIG } from '@/config/config';
import type { WebView } from '@/platform/WebView';

const PAUSE = "document.querySelectorAll('video').forEach((video) => video.pause()); true;";

interface Props {
  videoId: string;
  mute: boolean;
  loop: boolean;
}

/** Dailymotion's player page. Whether it starts by itself is set there. */
export function VideBannerDailyMotion({ videoId, mute, loop }: Props) {
  const page = useRef<WebView>(null);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) page.current?.injectJavaScript(PAUSE);
  }, [isInFront]);

  const query = `video=${videoId}&loop=${loop}&mute=${mute}`;
  return (
    <Webview
      ref={page}
      source={{ uri: `${CONFIG.DAILYMOTION_URL}/player.html?${query}` }}
      scrollEnabled={false}
      scalesPageToFit
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      renderLoading={() => <SkeletonVideo />}
    />
  );
}
