import NiceModal from '@ebay/nice-modal-react';
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { isPublishedBuild } from '@/config/config';
import { MODAL_IDS } from '@/config/modalIds';
import { areQueriesOn } from '@/services/clients/queryClient';
import { utilsQueryService } from '@/services/utils/utilsQueryService';
import { useAppStore } from '@/stores/appStore';

/** Milliseconds: the shop comes first. */
const DELAY = 1000;

/** Shows merchants each piece of news about the app once. */
export function HighlightFeature() {
  const { data } = useQuery({
    ...utilsQueryService.highlightFeature(),
    enabled: !isPublishedBuild() && areQueriesOn(),
  });
  const news = data?.data.data;
  useEffect(() => {
    if (!news || useAppStore.getState().highlightFeatureIds.includes(news.id)) return undefined;
    const timer = setTimeout(() => {
      void NiceModal.show(MODAL_IDS.HighlightFeatureModal, { ...news });
      const { highlightFeatureIds, setAppStore } = useAppStore.getState();
      setAppStore({ highlightFeatureIds: [...highlightFeatureIds, news.id] });
    }, DELAY);
    return () => clearTimeout(timer);
  }, [news]);
  return null;
}
