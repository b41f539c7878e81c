import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { ZoomableImage } from '@/components/ui/ZoomableImage';
import { arrowsChoose } from '@/platform/arrowsChoose';
import { useTheme } from '@/theme/theme';

/** Pictures of a size chart, one tab's at a time. */
export function PictureTabs({ tabs }: { tabs: { title: string; images: string[] }[] }) {
  const { theme } = useTheme();
  const [chosen, setChosen] = useState(0);
  const borderColor = theme.divide_color;
  return (
    <View style={styles.tabs}>
      <View {...arrowsChoose} role="tablist" style={styles.row}>
        {tabs.map(({ title }, place) => {
          const isChosen = place === chosen;
          return (
            <TouchableOpacity
              key={place}
              role="tab"
              aria-selected={isChosen}
              onPress={() => setChosen(place)}
              style={[
                styles.tab,
                { borderColor: isChosen ? borderColor : 'transparent' },
                { borderBottomColor: isChosen ? theme.background : borderColor },
              ]}
            >
              <Typography fontWeight={isChosen ? 600 : 400}>{title}</Typography>
              <View
                style={[
                  styles.bar,
                  {
                    backgroundColor: isChosen
                      ? theme.button_background_color
                      : theme.secondary_text_color,
                  },
                ]}
              />
            </TouchableOpacity>
          );
        })}
      </View>
      {tabs[chosen]?.images.map((url) => (
        <ZoomableImage
          key={url}
          source={url}
          resizeMode="contain"
          autoResizeImage
          style={[styles.picture, { borderColor }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { marginVertical: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  tab: { minHeight: 44, padding: 12, gap: 6, alignItems: 'center', borderWidth: 1 },
  bar: { width: 22, height: 4 },
  picture: { width: '100%', borderWidth: 1 },
});
