import { useState } from 'react';
import { View } from 'react-native';
import { HighlightText } from '@/components/ui/HighlightText';
import { RenderMarkdown } from '@/components/ui/RenderMarkdown';
import { Typography } from '@/components/ui/Typography';
import { useTextLines } from '@/components/ui/useTextLines';
import { nFormatter } from '@/utils/nFormatter';

const FOUND = ['Linen dress (long)', 'Dress pins', 'Address book'];
const REVIEW =
  'I have worn this shirt for two summers now. It has been washed more often than I can count, the colour has stayed, and only one button had to be sewn on again. My brother has taken the other one, which says enough.';
const ANSWER = `We have **three** shirts in your size:

- [Linen shirt](/products/linen-shirt)
- Organic tee

| Size | Chest |
|---|---|
| M | 40 |`;

export default function Words() {
  const [isOpen, setOpen] = useState(false);
  const [lines, setLines] = useState<string[]>([]);
  const measure = useTextLines(setLines);
  const isClipped = lines.length > 3 && !isOpen;
  return (
    <View style={{ gap: 12 }}>
      {FOUND.map((title) => (
        <HighlightText
          key={title}
          searchWords={title}
          textToHighlight="dress"
          highlightStyle={{ fontWeight: '700' }}
        />
      ))}
      <Typography>
        {[999, 1500, 1_234_567].map((count) => nFormatter(count, 1)).join(', ')}
      </Typography>
      <Typography {...measure} numberOfLines={isClipped ? 3 : undefined}>
        {REVIEW}
      </Typography>
      <Typography fontWeight={600} onPress={() => setOpen(!isOpen)}>
        {isOpen ? 'See less' : `See all ${lines.length} lines`}
      </Typography>
      <RenderMarkdown text={ANSWER} />
    </View>
  );
}
