import { useState } from 'react';

/** The files that the phone is playing, without their addresses. */
export const playing = new Set<string>();

/** Takes the place of the phone's players: `jest.mock('expo-video', () => jest.requireActual('@/testing/videoPlayers'))`. */
export const useVideoPlayer = (source: string) => {
  const [player] = useState(() => {
    const file = /[^/]+\.mp4/.exec(source)?.[0] ?? source;
    return {
      play: () => void playing.add(file),
      pause: () => void playing.delete(file),
      addListener: () => ({ remove: () => {} }),
    };
  });
  return player;
};
export const VideoView = () => null;
