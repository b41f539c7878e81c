import type { VideoPlayer, VideoView } from 'expo-video';

export const startVideo = (player: VideoPlayer, _view: VideoView | null) => player.play();
