import { memo, useMemo, useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { DesignBlock, ScreenSettings, ScreenType } from '@/stores/appDesign';
import type { DesignElement, DesignSettings } from '@/stores/branding';
import { Ground } from '@/theme/Ground';
import { parseBorderRadius, parseStyleSetting } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';
import { BlockDataContext, type BlockData } from './blockData';
import { blockLayout } from './blockLayout';
import { EmptyBlock } from './EmptyBlock';
import { Elements, hasElements } from './Elements';
import { HideOnError } from './HideOnError';
import { isRecord } from '@/utils/records';
import { useHeadingDesign } from './useHeadingDesign';
import { useSchedule } from './useSchedule';
import { ViewCollectionButton } from './ViewCollectionButton';

export interface BlockComponentProps extends DesignBlock {
  /** Space below the block, in place of the screen's. */
  gap?: number;
  containerStyle?: StyleProp<ViewStyle>;
  screenSettings?: ScreenSettings;
  screenType?: ScreenType;
  /** The last block of its screen. */
  lastIndex?: boolean;
  /** Stands under the block, outside its frame. */
  footer?: ReactNode;
}

/** One block of a design screen. A block that is hidden, out of its time or faulty takes no space. */
export const BlockComponent = memo(function BlockComponent(props: BlockComponentProps) {
  const { visibility, schedule, elements, type } = props;
  const isOnTime = useSchedule(schedule);
  const [isWanted, setVisibleBlock] = useState(true);
  if (!visibility || !isOnTime || !hasElements(elements)) return null;
  if (!isWanted) return <EmptyBlock screenType={props.screenType} lookAgain={setVisibleBlock} />;
  return (
    <HideOnError record={elements} name={type}>
      <BlockFrame {...props} setVisibleBlock={setVisibleBlock} />
    </HideOnError>
  );
});

const none: DesignSettings = {};

/** Otherwise the heading itself carries the link to the block's collection. */
const hasButtonBelow = ({ settings, elements }: DesignElement) =>
  settings?.text_line || elements?.view_all?.settings?.position === 'bottom';

function BlockFrame({
  gap,
  containerStyle,
  screenSettings,
  screenType,
  lastIndex = false,
  footer,
  setVisibleBlock,
  ...block
}: BlockComponentProps & Pick<BlockData, 'setVisibleBlock'>) {
  const { theme } = useTheme();
  const [style, setStyle] = useState<StyleProp<ViewStyle>>();
  const { id, type, category, visibility, schedule, elements = none } = block;
  const settings = isRecord(block.settings) ? block.settings : none;
  const layout = blockLayout({ gap, settings, screenSettings, theme, style });
  const { gapBlock, gapTitle, paddingHorizontalBlock, paddingVerticalBlock } = layout;
  const heading = useHeadingDesign(screenSettings, elements.block_heading);

  const data = useMemo<BlockData>(
    () => ({
      lastIndex,
      parentBlockId: id,
      parentBlockType: type,
      parentBlockSettings: {
        ...settings,
        padding_horizontal: screenSettings?.block_padding_horizontal || settings.padding_horizontal,
        padding_vertical: paddingVerticalBlock,
      },
      parentBlockElements: elements,
      paddingHorizontalBlock,
      screenSettings,
      screenType,
      gapBlock,
      gapTitle,
      blockData: { id, type, category, visibility, settings, elements, schedule },
      setStyle,
      setVisibleBlock,
    }),
    // prettier-ignore
    [lastIndex, id, type, category, visibility, schedule, settings, elements, screenSettings, screenType,
      paddingHorizontalBlock, paddingVerticalBlock, gapBlock, gapTitle, setVisibleBlock],
  );

  return (
    <View>
      <View
        style={[
          parseStyleSetting(settings),
          {
            marginBottom: gapBlock,
            borderRadius: settings.border_radius ? parseBorderRadius(settings.border_radius) : 0,
            backgroundColor: settings.background_color || theme.block_background_color,
            gap: gapTitle,
            paddingHorizontal: paddingHorizontalBlock,
            paddingVertical: paddingVerticalBlock,
          },
          screenSettings?.border_block && { borderWidth: 1, borderColor: theme.divide_color },
          containerStyle,
          style,
        ]}
      >
        <BlockDataContext value={data}>
          <Ground color={settings.background_color}>
            <Elements elements={elements} />
            {category === 'products' && hasButtonBelow(heading) && (
              <ViewCollectionButton settings={heading.elements?.view_all?.settings} />
            )}
          </Ground>
        </BlockDataContext>
      </View>
      {footer}
    </View>
  );
}
