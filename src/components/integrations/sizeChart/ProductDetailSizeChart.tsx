import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { SkeletonContainer, SkeletonItem } from '@/components/ui/Skeleton';
import { shopifyDomainSelector, useShopPreviewStore } from '@/stores/shopPreview';
import { searchPage } from '../pageScripts';
import { WebBridge } from '../WebBridge';
import { SizeChartButton } from './SizeChartButton';

/** Opens the chart in the product's page, as a shopper would there, and reads it. */
const MAGE_SIZE_CHART_SCRIPT = searchPage({
  every: 200,
  looks: 29,
  look: `
    var button = document.querySelector('.Avada-inline-button');
    if (!button) return false;
    var chart = document.querySelector('.Avada-Modal__Content');
    if (chart && chart.innerHTML.trim()) {
      post('SIZE_CHART_HTML_CONTENT', chart.innerHTML);
      return true;
    }
    if (!document.querySelector('.Avada-Modal__Show')) button.click();
    return false;`,
  missing: 'NOT_FOUND_BUTTON',
});

interface ProductDetailSizeChartProps {
  handle: string;
  style?: StyleProp<ViewStyle>;
}

/** The size chart of an app that draws it only in the shop's web pages. */
export default function ProductDetailSizeChart({ handle, style }: ProductDetailSizeChartProps) {
  const domain = useShopPreviewStore(shopifyDomainSelector);
  const [html, setHtml] = useState<string>();
  const [isMissing, setMissing] = useState(false);
  if (isMissing || !domain) return null;
  if (html)
    return (
      <View style={style}>
        <SizeChartButton
          chart={{
            items: [{ kind: 'html', html }],
            maxNumDecimals: 0,
            autoSelectUnitFromCountry: false,
          }}
        />
      </View>
    );
  return (
    <View style={style}>
      <SkeletonContainer>
        <SkeletonItem width={150} height={22} borderRadius={8} />
      </SkeletonContainer>
      <WebBridge
        isHidden
        source={{ uri: `https://${domain}/products/${handle}` }}
        script={MAGE_SIZE_CHART_SCRIPT}
        onMessage={({ type, payload }) => {
          if (type === 'SIZE_CHART_HTML_CONTENT' && typeof payload === 'string') setHtml(payload);
          if (type === 'NOT_FOUND_BUTTON') setMissing(true);
        }}
        onMissing={() => setMissing(true)}
      />
    </View>
  );
}
