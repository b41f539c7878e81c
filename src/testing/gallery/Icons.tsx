import { View } from 'react-native';
import * as firstPictures from '@/components/assets/firstIcons';
import * as pictures from '@/components/assets/icons';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import glyphs from '@/components/ui/Icon/glyphs.json';
import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/palette';

export default function Icons() {
  return (
    <View style={{ gap: 24 }}>
      <HStack gap={16} style={{ flexWrap: 'wrap' }}>
        {Object.keys(glyphs).map((name) => (
          <Icon key={name} name={name} size={24} />
        ))}
      </HStack>
      <HStack gap={16} style={{ flexWrap: 'wrap', backgroundColor: colors.gray600, padding: 8 }}>
        {Object.entries({ ...firstPictures, ...pictures }).map(([name, xml]) => (
          <Icon key={name} xml={xml} size={24} />
        ))}
      </HStack>
      <HStack gap={32}>
        {[0, 1, 99, 250].map((count) => (
          <Icon key={count} xml={firstPictures.cartIcon} size={24} badge={count} />
        ))}
        <Icon badge={3} />
      </HStack>
      <HStack gap={16}>
        {['45deg', '0deg', '-45deg'].map((rotate) => (
          <Icon
            key={rotate}
            name="arrow-right"
            color="#00AB56"
            style={{ transform: [{ rotate }] }}
          />
        ))}
        <Typography>Sales this week</Typography>
      </HStack>
    </View>
  );
}
