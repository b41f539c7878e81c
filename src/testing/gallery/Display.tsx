import { View } from 'react-native';
import { cartIcon } from '@/components/assets/firstIcons';
import { AppTitle } from '@/components/ui/AppTitle';
import { Badge } from '@/components/ui/Badge';
import { Card, cardWithComponent } from '@/components/ui/Card';
import { HStack } from '@/components/ui/HStack';
import { Ratings } from '@/components/ui/Ratings';
import { Separator } from '@/components/ui/Separator';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';
import { colors } from '@/theme/palette';

const VARIANTS = ['base', 'primary', 'violet', 'success', 'warning', 'info', 'danger'] as const;
const PressableCard = cardWithComponent(TouchableOpacity);

export default function Display() {
  return (
    <View style={{ gap: 16 }}>
      <AppTitle />
      {(['light', 'dark'] as const).map((tone) => (
        <HStack key={tone} gap={8} style={{ flexWrap: 'wrap' }}>
          {VARIANTS.map((variant) => (
            <Badge key={variant} variant={variant} tone={tone} label={variant} />
          ))}
        </HStack>
      ))}
      <HStack gap={8} style={{ flexWrap: 'wrap' }}>
        <Badge dot variant="success" label="Sent" />
        <Badge prefixIcon={cartIcon} tone="dark" label="In carts" />
        <Badge bgColor="rgba(0, 0, 0, 0.32)" tone="dark" label="Draft" />
        <Badge closable size="large" variant="primary" label="Linen" onClose={() => undefined} />
      </HStack>
      {[0, 2.5, 3.7, 5].map((rating) => (
        <HStack key={rating} gap={8}>
          <Ratings rating={rating} width={120} />
          <Typography>{rating}</Typography>
        </HStack>
      ))}
      <Separator />
      <HStack gap={12} style={{ height: 24 }}>
        <Typography>12 orders</Typography>
        <Separator vertical />
        <Typography>3 returns</Typography>
      </HStack>
      <Card title="This week" containerStyle={{ gap: 8 }}>
        <Typography color={colors.gray1000}>48 visitors came back for a second look.</Typography>
        <Typography color={colors.gray700}>Most of them on Sunday evening.</Typography>
      </Card>
      <PressableCard onPress={() => undefined}>
        <Typography color={colors.gray1000}>Start a campaign</Typography>
      </PressableCard>
    </View>
  );
}
