import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { useTextLines } from '@/components/ui/useTextLines';
import { useTranslation } from '@/i18n/translator';
import { colors } from '@/theme/palette';

interface CaptionProps {
  text: string;
  isOpen: boolean;
  onToggle: () => void;
}

const SHOWN_LINES = 2;
/** Letters that go besides as many as the link has: it may have the wider ones. */
const SPARE = 8;

/** The words under a post: two lines of them, until they are pressed. */
export function Caption({ text, isOpen, onToggle }: CaptionProps) {
  const { t } = useTranslation();
  const [lines, setLines] = useState<string[]>();
  if (!lines) return <Measured text={text} onLines={setLines} />;
  if (lines.length <= SHOWN_LINES) return <Typography style={styles.text}>{text}</Typography>;

  const more = t('integrations:button_show_more');
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    onToggle();
  };
  const short = lines
    .slice(0, SHOWN_LINES)
    .join('')
    .trimEnd()
    .slice(0, -more.length - SPARE)
    .replace(/[\uD800-\uDBFF]$/, '') // half of a sign
    .trimEnd();
  return (
    <ScrollView scrollEnabled={isOpen} style={styles.longest}>
      <TouchableOpacity aria-expanded={isOpen} activeOpacity={1} onPress={toggle}>
        <Typography numberOfLines={isOpen ? undefined : SHOWN_LINES} style={styles.text}>
          {isOpen ? text : `${short}... `}
          {isOpen ? null : <Typography color="#8C9196">{more}</Typography>}
        </Typography>
      </TouchableOpacity>
    </ScrollView>
  );
}

/** Laid out once, unseen, to learn how many lines it takes. */
function Measured({ text, onLines }: { text: string; onLines: (lines: string[]) => void }) {
  const measure = useTextLines(onLines);
  return (
    <View style={styles.unseen}>
      <Typography {...measure} style={styles.text}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 14, color: colors.white },
  longest: { flexGrow: 0, maxHeight: 320 },
  unseen: { height: 36, overflow: 'hidden', opacity: 0 },
});
