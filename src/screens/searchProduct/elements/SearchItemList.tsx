import { StyleSheet, View } from 'react-native';
import { HighlightText } from '@/components/ui/HighlightText';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { useTranslation } from '@/i18n/translator';
import { openSearch } from '@/services/search/useSearchProduct';
import type { DesignSettings } from '@/stores/branding';
import { useSearchProductStore } from '@/stores/searchProduct';
import { colors } from '@/theme/palette';

interface SearchItemListProps {
  data: string[];
  /** The text of an SVG picture. */
  icon: string;
  removable?: boolean;
  /** Stands out in each of the texts. */
  highlight?: string;
  settings?: DesignSettings;
}

/** Texts to search for, one below the other. */
export function SearchItemList({
  data,
  icon,
  removable = true,
  highlight,
  settings,
}: SearchItemListProps) {
  const { t } = useTranslation();
  const removeSearchProduct = useSearchProductStore((state) => state.removeSearchProduct);
  const gap = Number(settings?.gap ?? 24);
  // the whole gap between two rows can be pressed, as far as a finger needs it
  const slop = Math.min(gap / 2, 14);
  return (
    <View style={{ gap }}>
      {data.map((text) => (
        <HStack key={text} gap={12}>
          <TouchableOpacity
            hitSlop={{ top: slop, bottom: slop }}
            onPress={() => openSearch(text)}
            style={styles.text}
          >
            <Icon xml={icon} size={16} />
            <View style={styles.words}>
              <HighlightText
                searchWords={text}
                textToHighlight={highlight}
                highlightStyle={styles.bold}
              />
            </View>
          </TouchableOpacity>
          {removable && (
            <TouchableOpacity
              aria-label={`${t('zudovod:button_remove')}, ${text}`}
              hitSlop={{ top: slop, bottom: slop, left: 12, right: 12 }}
              onPress={() => removeSearchProduct(text)}
            >
              <Icon name="close-outline" size={20} color={colors.gray700} />
            </TouchableOpacity>
          )}
        </HStack>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  bold: { fontWeight: 700 },
});
