import { useState } from 'react';
import { View } from 'react-native';
import { useHideEmpty } from '@/components/core/blocks/shared/useHideEmpty';
import { usePictureRatios } from '@/components/core/blocks/shared/usePictureRatios';
import { useBlockData } from '@/components/core/engine/blockData';
import type { ElementProps } from '@/components/core/engine/registry';
import { SCREEN_WIDTH } from '@/config/constants';
import type { DesignElement } from '@/stores/branding';
import { parseBorderRadius } from '@/theme/parseStyleSetting';
import { ComparePicture } from './ComparePicture';
import { CompareSlider } from './CompareSlider';
import { SkeletonBeforeAfterBlock } from './SkeletonBeforeAfterBlock';

const LOWEST = 250;
const HIGHEST = 520;

const partsOf = (side?: DesignElement) => ({
  picture: side?.elements?.image?.settings ?? {},
  label: String(side?.elements?.text?.settings?.value ?? ''),
});

/** Two pictures of one thing in the same frame; a line that people drag parts them. */
export default function BeforeAfterImageBlock({ settings = {}, elements }: ElementProps) {
  const { paddingHorizontalBlock } = useBlockData();
  const [width, setWidth] = useState(SCREEN_WIDTH - 2 * paddingHorizontalBlock);
  const before = partsOf(elements?.before_image);
  const after = partsOf(elements?.after_image);
  const { image_url: first } = before.picture;
  const { image_url: second } = after.picture;
  const ratios = usePictureRatios(first, second);
  useHideEmpty(!first || !second);

  // as high as the taller picture is at this width
  const height = ratios && Math.min(HIGHEST, Math.max(LOWEST, width / Math.min(...ratios)));
  return (
    <View
      // a block in a hidden tab measures nothing
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
    >
      {height ? (
        <CompareSlider
          width={width}
          height={height}
          borderRadius={parseBorderRadius(settings.border_radius)}
          label={[before.label, after.label].filter(Boolean).join(' / ')}
          before={<ComparePicture {...before} side="left" />}
          after={<ComparePicture {...after} side="right" />}
        />
      ) : (
        <SkeletonBeforeAfterBlock />
      )}
    </View>
  );
}
