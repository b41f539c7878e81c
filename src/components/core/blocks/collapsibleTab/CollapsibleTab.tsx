import { StyleSheet, View } from 'react-native';
import type { ElementProps } from '@/components/core/engine/registry';
import { Accordion } from '@/components/ui/Accordion';
import { parseStyleSetting } from '@/theme/parseStyleSetting';
import { wordOf } from '@/utils/records';
import { TabContent } from './TabContent';

/** A title that opens and closes what is written below it. */
export default function CollapsibleTab({ settings, elements }: ElementProps) {
  const title = elements?.title?.settings;
  const before = elements?.before_content?.settings;
  return (
    <Accordion
      title={wordOf(title?.value)}
      titleStyle={[parseStyleSetting(title), styles.square]}
      isExpand={settings?.auto_expand}
      style={styles.section}
    >
      <View style={styles.body}>
        {before?.value ? <TabContent content={before} /> : null}
        <TabContent content={elements?.content?.settings} />
      </View>
    </Accordion>
  );
}

const styles = StyleSheet.create({
  // room for the keyboard's ring around the title, which the block would cut off
  section: { padding: 4, marginHorizontal: -4 },
  square: { borderRadius: 0 },
  body: { gap: 8 },
});
