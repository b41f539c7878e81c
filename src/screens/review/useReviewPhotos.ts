import { useUploadImage } from '@/components/ui/ImageUpload/useUploadImage';
import type { Photo } from '@/platform/photos';
import { getUniqueId } from '@/utils/getUniqueId';
import { useCreateReviewStore, type ReviewPhoto } from './createReviewStore';

export const MOST_PHOTOS = 5;

/** The photos of the review that is being written, and the ways to more of them. */
export function useReviewPhotos() {
  const images = useCreateReviewStore(({ payload }) => payload.images);
  const { addImages, updateImage } = useCreateReviewStore.getState();
  const { uploadImage, openCamera, openGallery } = useUploadImage();

  const upload = async ({ id, path, name, mime }: ReviewPhoto) => {
    updateImage(id, { hasFailed: false });
    const { status, link } = await uploadImage({ path, name, mime });
    updateImage(id, status && link ? { url: link } : { hasFailed: true });
  };
  const add = (photos: Photo[]) => {
    const chosen = photos.map(({ path, filename, mime }) => ({
      id: getUniqueId(),
      path,
      name: filename,
      mime,
    }));
    addImages(chosen);
    for (const photo of chosen) void upload(photo);
  };
  // a person who closes the camera or the gallery has changed their mind: nothing went wrong
  const ignore = () => {};
  return {
    images,
    upload: (photo: ReviewPhoto) => void upload(photo),
    take: () => void openCamera().then((photo) => add([photo]), ignore),
    pick: () => void openGallery(MOST_PHOTOS - images.length).then(add, ignore),
  };
}
