import { useIsMutating, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useShopAdminStore } from '@/stores/shopAdmin';
import { useOnVisit } from '@/utils/useOnVisit';
import type { DesignDocument } from './designDocument';

/** Reads a part of the design, and tells how that and its saves are getting on. */
export function useDesignDocument<Content extends object>(document: DesignDocument<Content>) {
  const { data, isLoading, isFetching, isError, refetch } = useQuery(document.query);
  const shopDomain = useShopAdminStore((state) => state.shopAdminPreview?.shopDomain);
  return {
    isLoading,
    /** It could not be read, and is not being asked for again. */
    hasFailed: isError && !data && !isFetching,
    refetch,
    isSaving: useIsMutating({ mutationKey: document.saveKey(shopDomain) }) > 0,
  };
}

/**
 * For an editor's screen. What is unsaved goes with the editor, but for what is just being saved: that may fail.
 */
export function useEditing<Content extends object>(document: DesignDocument<Content>) {
  useOnVisit(document.refresh);
  useEffect(
    () => () => {
      if (!document.isSaving()) document.discard();
    },
    [document],
  );
}
