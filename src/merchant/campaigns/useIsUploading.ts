import { useIsMutating } from '@tanstack/react-query';
import { utilsQueryKeys } from '@/services/utils/utilsQueryService';

/** A picture is on its way to the server: a push that went out now would lack it. */
export const useIsUploading = () =>
  useIsMutating({ mutationKey: utilsQueryKeys.uploadImage() }) > 0;
