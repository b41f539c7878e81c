import NiceModal from '@ebay/nice-modal-react';
import { act, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { pay } from '@/testing/pay';
import { hosts } from '../../../../demo/hosts';
import { ZipChecker } from './ZipChecker';

const demo = useDemoShop();

test('a checker that comes late waits for who is paying', async () => {
  await openScreen(View);
  const endPaying = pay();
  act(() => void NiceModal.show(ZipChecker));
  await waitFor(() => expect(demo.requests({ host: hosts.apps })).toHaveLength(1));
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(screen.queryByLabelText('Delivery check')).toBeNull();
  endPaying();
  await screen.findAllByLabelText('Delivery check');
});
