import { View } from 'react-native';
import { HStack } from '@/components/ui/HStack';
import { Typography } from '@/components/ui/Typography';

const WEIGHTS = [100, 300, 400, 500, 600, 700, 900];
const ROLES = ['primary', 'secondary', 'tertiary', 'label', 'search', 'text'] as const;

export default function Text() {
  return (
    <View style={{ gap: 12 }}>
      {WEIGHTS.map((weight) => (
        <Typography key={weight} fontWeight={weight} fontSize={18}>
          {weight} Handmade in small batches
        </Typography>
      ))}
      <Typography fontStyle="italic">Italic, as quotes are set</Typography>
      <HStack gap={8} style={{ flexWrap: 'wrap' }}>
        {ROLES.map((role) => (
          <Typography key={role} colorVariant={role}>
            {role}
          </Typography>
        ))}
      </HStack>
    </View>
  );
}
