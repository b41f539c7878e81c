import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Toast } from '@/components/ui/Toast';
import { toast, type ToastOptions } from '@/stores/toast';

const TOASTS: Record<string, ToastOptions> = {
  Plain: { message: 'Link copied' },
  Success: { variant: 'success', message: 'Added to cart' },
  Warning: { variant: 'warning', message: 'Only 2 left in stock' },
  Danger: {
    variant: 'danger',
    message: 'This discount code is not valid for the items in your cart. Check it and try again.',
  },
  Info: { variant: 'info', message: 'Your order is on its way' },
  Light: { variant: 'warning', light: true, message: 'A menu holds five items at most' },
  'Light info': { variant: 'info', light: true, message: 'Your order is on its way' },
  Short: { variant: 'success', duration: 1200, message: 'Checked in' },
};

export default function Toasts() {
  const [presses, setPresses] = useState(0);
  return (
    <View style={{ gap: 12 }}>
      <View style={{ height: 308, alignItems: 'center' }}>
        <Button title={`Pressed ${presses} times`} onPress={() => setPresses(presses + 1)} />
      </View>
      {Object.entries(TOASTS).map(([title, options]) => (
        <Button key={title} title={title} onPress={() => toast.show(options)} />
      ))}
      <Toast />
    </View>
  );
}
