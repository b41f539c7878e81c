import { useMutation } from '@tanstack/react-query';
import { useAppStore } from '@/stores/appStore';
import { useCartStore } from '@/stores/cart';
import { toast } from '@/stores/toast';
import { createCart, type CartLineInput } from './cartApi';

/** Changes of the shopper's cart. */
export function useCartActions() {
  const { mutateAsync } = useMutation({
    mutationKey: ['cart_mutation', 'create'],
    mutationFn: ({ lines }: { lines: CartLineInput[] }) =>
      createCart({ lines, buyerIdentity: { countryCode: useAppStore.getState().countryCode } }),
    onSuccess: (answer) => {
      const { cart, userErrors = [], warnings = [] } = answer.data?.data?.cartCreate ?? {};
      for (const { message } of userErrors) toast.show({ message, variant: 'danger' });
      for (const { message } of warnings) toast.show({ message, variant: 'warning' });
      if (cart) useCartStore.getState().setCartId(cart.id);
    },
  });
  return { createCart: mutateAsync };
}
