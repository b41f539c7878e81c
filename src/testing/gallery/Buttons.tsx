import { useState } from 'react';
import { View } from 'react-native';
import { cartIcon } from '@/components/assets/firstIcons';
import { wishlistOutlineIcon } from '@/components/assets/icons';
import { Button } from '@/components/ui/Button';
import { HStack } from '@/components/ui/HStack';
import { Icon } from '@/components/ui/Icon';
import { TouchableOpacity } from '@/components/ui/TouchableOpacity';
import { Typography } from '@/components/ui/Typography';

const VARIANTS = ['primary', 'secondary', 'outline', 'danger', 'plain'] as const;

export default function Buttons() {
  const [stage, setStage] = useState<'adding' | 'added'>();
  const [presses, setPresses] = useState(0);
  const press = () => setPresses((count) => count + 1);
  const add = () => {
    setStage('adding');
    setTimeout(setStage, 1000, 'added');
    setTimeout(setStage, 2000);
  };
  return (
    <View style={{ gap: 16 }}>
      <Typography testID="presses">Pressed {presses} times</Typography>
      {VARIANTS.map((variant) => (
        <HStack key={variant} gap={12} style={{ flexWrap: 'wrap' }}>
          <Button variant={variant} title={variant} testID={variant} onPress={press} />
          <Button
            variant={variant}
            title="Cart"
            icon={cartIcon}
            iconProps={{ width: 16, height: 16 }}
            onPress={press}
          />
          <Button variant={variant} title="Off" disabled onPress={press} />
          <Button variant={variant} title="Loading" isLoading onPress={press} />
        </HStack>
      ))}
      <Button
        fullWidth
        title={stage === 'added' ? 'Added' : 'Add to cart'}
        testID="add"
        isLoading={stage === 'adding'}
        touchable={!stage}
        onPress={add}
      />
      <Button
        fullWidth
        variant="secondary"
        showBackground
        title="Save to wishlist"
        icon={wishlistOutlineIcon}
        iconProps={{ width: 16, height: 16 }}
        onPress={press}
      />
      <Button
        fullWidth
        variant="outline"
        title="Linen shirt with a collar that took three tailors and a name that no button can hold"
        onPress={press}
      />
      <Button variant="plain" onPress={press}>
        <HStack gap={4}>
          <Typography fontWeight={600}>View all candles</Typography>
          <Icon name="chevron-right" size={12} />
        </HStack>
      </Button>
      <HStack gap={24}>
        <TouchableOpacity aria-label="Wishlist" testID="small" hitSlop={10} onPress={press}>
          <Icon xml={wishlistOutlineIcon} size={24} />
        </TouchableOpacity>
        <TouchableOpacity testID="card" onPress={press} style={{ gap: 8 }}>
          <Typography>A card that holds a button</Typography>
          <Button title="Inner" testID="inner" onPress={press} />
        </TouchableOpacity>
      </HStack>
    </View>
  );
}
