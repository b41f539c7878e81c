import { Platform } from 'react-native';

/** In the demo, "?gallery=buttons" shows that page of the kit's gallery in place of the shop. */
export const galleryPage = () =>
  process.env.EXPO_PUBLIC_DEMO === '1' && Platform.OS === 'web'
    ? new URLSearchParams(window.location.search).get('gallery')
    : null;
