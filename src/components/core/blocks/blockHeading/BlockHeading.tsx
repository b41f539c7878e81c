import { useMemo } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useBlockData } from '@/components/core/engine/blockData';
import { findCollectionId } from '@/components/core/engine/findValueByKey';
import type { ElementProps } from '@/components/core/engine/registry';
import { TextElement } from '@/components/core/engine/TextElement';
import { useHeadingDesign } from '@/components/core/engine/useHeadingDesign';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { useTheme } from '@/theme/theme';
import { ViewAllLink } from './ViewAllLink';

interface BlockHeadingProps extends ElementProps {
  /** For the column of title and sub-title. */
  textStyle?: StyleProp<ViewStyle>;
  /** For the whole row. */
  containerStyle?: StyleProp<ViewStyle>;
}

const ALIGN = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

/** A block's title and sub-title, with a link to the products that the block shows a part of. */
export function BlockHeading({ elements, settings, textStyle, containerStyle }: BlockHeadingProps) {
  const { theme } = useTheme();
  const { parentBlockElements, parentBlockType, parentBlockSettings, screenSettings } =
    useBlockData();

  const design = useHeadingDesign(screenSettings, { elements, settings });
  const collectionId = useMemo(
    () => (parentBlockType.includes('product') ? findCollectionId(parentBlockElements) : undefined),
    [parentBlockType, parentBlockElements],
  );

  const { text_line: hasLine, text_align: align } = design.settings ?? {};
  const title = design.elements?.title?.settings ?? {};
  const subTitle = design.elements?.sub_title?.settings;
  const viewAll = design.elements?.view_all?.settings;
  if (!title.value && (parentBlockSettings.hidden_view_all || !collectionId || hasLine))
    return null;

  const texts = [
    title.value ? (
      <TextElement
        key="title"
        settings={title}
        textAlign={align}
        accessibilityRole="header"
        style={
          hasLine && [
            styles.label,
            {
              backgroundColor: parentBlockSettings.background_color || theme.block_background_color,
            },
          ]
        }
      />
    ) : null,
    subTitle?.value ? (
      <TextElement key="sub_title" textAlign={align} settings={{ ...title, ...subTitle }} />
    ) : null,
  ];
  return (
    <View style={[styles.row, parseStyleSetting(settings), containerStyle]}>
      {hasLine ? (
        <View
          style={[
            styles.line,
            {
              start: settings?.padding_horizontal || settings?.margin_horizontal || 0,
              backgroundColor: theme.divide_color,
            },
          ]}
        />
      ) : null}
      <View style={[styles.texts, { alignItems: ALIGN[align as keyof typeof ALIGN] }, textStyle]}>
        {subTitle?.position === 'upper_title' ? texts.reverse() : texts}
      </View>
      {viewAll?.position !== 'bottom' && collectionId && !hasLine ? (
        <ViewAllLink settings={viewAll} title={title.value} collectionId={collectionId} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // a link of large letters, which would leave the texts less than half, stands below them
  row: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: 'transparent' },
  line: { position: 'absolute', top: '50%', width: '100%', height: 1 },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: '50%', gap: 4 },
  label: { paddingHorizontal: 10, alignSelf: 'flex-start' } satisfies TextStyle,
});
