import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useBlockData } from '@/components/core/engine/blockData';
import { Button } from '@/components/ui/Button';
import { useTranslation } from '@/i18n/translator';
import { navigate } from '@/routing/navigate';
import { useTheme } from '@/theme/theme';
import { hexToRgba } from '@/utils/hexToRgba';
import { CollectionItem, type CollectionItemProps } from './CollectionItem';

/** The last tile of a grid that shows a part: it fades out, and a button leads to all. */
export function ViewAllTile(props: CollectionItemProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const { blockData, parentBlockSettings, screenSettings } = useBlockData();
  const ground =
    parentBlockSettings.background_color || theme.block_background_color || theme.background;
  const clear = hexToRgba(ground, 0);
  return (
    <View>
      <CollectionItem {...props} hiddenCollectionName />
      <LinearGradient
        colors={[clear === ground ? 'transparent' : clear, ground]}
        style={[StyleSheet.absoluteFill, styles.fade]}
      />
      <Button
        title={t('product:button_view_all')}
        numberOfLines={2}
        textStyle={styles.label}
        onPress={() =>
          navigate('CollectionViewAllScreen', {
            block: blockData,
            screenSettings,
          })
        }
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { pointerEvents: 'none' },
  // A third of a phone's width is little for some languages.
  button: {
    alignSelf: 'center',
    marginTop: -20,
    paddingHorizontal: 8,
  },
  label: { paddingHorizontal: 4 },
});
