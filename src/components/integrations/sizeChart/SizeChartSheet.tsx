import NiceModal from '@ebay/nice-modal-react';
import { StyleSheet, View } from 'react-native';
import { RenderHTML } from '@/components/ui/RenderHTML';
import { WrapperBottomSheet } from '@/components/ui/WrapperBottomSheet';
import { ZoomableImage } from '@/components/ui/ZoomableImage';
import { useTranslation } from '@/i18n/translator';
import type { SizeChart, SizeChartItem } from '@/services/integrations/sizeChart/types';
import { useTheme } from '@/theme/theme';
import { PictureTabs } from './PictureTabs';
import { SizeTable } from './SizeTable';

/** The chart of a product's sizes, whichever app it comes from. */
export const SizeChartSheet = NiceModal.create(({ chart }: { chart: SizeChart }) => {
  const { t } = useTranslation();
  return (
    <WrapperBottomSheet
      title={t('integrations:size_chart')}
      snapPoints={SNAP_POINTS}
      enableDynamicSizing={false}
      containerStyle={styles.content}
    >
      {chart.items.map((item, place) => (
        <Item key={place} item={item} settings={chart} />
      ))}
    </WrapperBottomSheet>
  );
});

function Item({ item, settings }: { item: SizeChartItem; settings: SizeChart }) {
  const { theme } = useTheme();
  switch (item.kind) {
    case 'html':
      return <RenderHTML html={item.html} />;
    case 'image':
      return <ZoomableImage source={item.url} autoResizeImage style={styles.picture} />;
    case 'line':
      return <View style={[styles.line, { backgroundColor: theme.text }]} />;
    case 'table':
      return <SizeTable rows={item.rows} settings={settings} />;
    case 'tabs':
      return <PictureTabs tabs={item.tabs} />;
  }
}

const SNAP_POINTS = ['88%'];

const styles = StyleSheet.create({
  content: { gap: 16 },
  picture: { width: '100%' },
  line: { height: 1 },
});
