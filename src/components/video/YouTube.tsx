import { useRef, useState } from 'react';
import Player, { type YoutubeIframeRef } from 'react-native-youtube-iframe';
import { shopSite } from '@/stores/shopInfo';
import { useIsSeen } from '@/utils/useIsSeen';

interface YouTubeProps {
  /** As `getYoutubeId` reads it from an address: it becomes a part of the player's page. */
  videoId: string;
  width: number;
  height: number;
  /** Starts and pauses; in between the player's own buttons count. */
  play?: boolean;
  mute?: boolean;
  loop?: boolean;
  controls?: boolean;
  preventFullScreen?: boolean;
}

/** YouTube's own player. Its page is made on the device. It rests while another screen covers its own. */
export function YouTube({
  play = false,
  loop = false,
  controls = true,
  preventFullScreen = false,
  ...props
}: YouTubeProps) {
  const player = useRef<YoutubeIframeRef>(null);
  const isSeen = useIsSeen(); // Google takes apps out of its store whose YouTube films sound on without that
  /** What was pressed in the player, and the `play` that it overrules. */
  const [pressed, setPressed] = useState<{ over: boolean; plays: boolean }>();
  const plays = pressed?.over === play ? pressed.plays : play;

  const follow = (state: string) => {
    // the player's own loop is for lists of videos only
    if (loop && state === 'ended') player.current?.seekTo(0, true);
    if (isSeen && (state === 'playing' || state === 'paused'))
      setPressed({ over: play, plays: state === 'playing' });
  };
  return (
    <Player
      ref={player}
      {...props}
      play={isSeen && plays}
      useLocalHTML
      baseUrlOverride={shopSite()}
      allowWebViewZoom
      initialPlayerParams={{ controls, preventFullScreen }}
      onChangeState={follow}
    />
  );
}
