import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Photo } from '@/platform/photos';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { AIConciergeChat } from './AIConciergeChat';

let mockArrive = (_photos: Photo[]) => {};
jest.mock('@/platform/photos', () => ({
  pickPhotos: () => new Promise((resolve) => (mockArrive = resolve)),
}));
const mockCut = jest.fn(async (photo: Photo) => photo);
jest.mock('@/components/ui/ImageCropper', () => ({ cropPhoto: mockCut }));

useDemoShop();

test('a question waits for its photo, which may come slowly from the cloud', async () => {
  await openScreen(AIConciergeChat);
  const send = () => screen.getByRole('button', { name: 'Send' });
  fireEvent.changeText(screen.getByPlaceholderText(/shopping help/), 'Something like this');
  expect(send()).toBeEnabled();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Add a photo' })));
  expect(send()).toBeDisabled();
  await act(async () => mockArrive([])); // they have changed their mind
  expect(send()).toBeEnabled();

  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Add a photo' })));
  fireEvent.press(screen.getByRole('button', { name: 'Remove the photo' }));
  expect(send()).toBeEnabled();
  await act(async () => mockArrive([{ path: 'mug.jpg' }]));
  expect(mockCut).not.toHaveBeenCalled(); // it would join the next question
});
