import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { Platform } from 'react-native';

/** Where the picture library of each phone keeps what it has downloaded. */
const FOLDER = Platform.OS === 'ios' ? 'com.hackemist.SDImageCache' : 'image_manager_disk_cache';

/** Downloaded pictures. */
export const imageCache = {
  /** Bytes. */
  size(): number {
    try {
      return new Directory(Paths.cache, FOLDER).size ?? 0;
    } catch {
      return 0; // nothing has been kept yet
    }
  },
  async clear() {
    await Promise.all([Image.clearDiskCache(), Image.clearMemoryCache()]);
  },
};
