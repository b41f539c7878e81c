import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { becomeMember } from '@/testing/demoMember';
import { useDemoShop } from '@/testing/demoShop';
import { openScreen } from '@/testing/openScreen';
import { HistoryList } from './history/HistoryList';
import { LoyaltyBaseSpinWheelScreen } from './wheel/LoyaltyBaseSpinWheelScreen';

const demo = useDemoShop();
const answer = (path: string, currentPage: number) => {
  const items = [{ title: `Entry ${currentPage}`, createdAt: '2026-03-01', points: 5 }];
  return { path, times: 1, body: { status: true, data: { items, currentPage, totalPages: 2 } } };
};

test.each([
  ['points', HistoryList, 'customer/histories'],
  ['the wheel', LoyaltyBaseSpinWheelScreen, 'spin-wheel/histories'],
])(
  'the history of %s says when it can’t go on, and goes on when told to',
  async (_case, Screen, path) => {
    await becomeMember();
    demo.rule({ path, status: 500 }); // the latest rule comes first
    demo.rule(answer(path, 1));
    await openScreen(Screen);
    const row = await screen.findByText('Entry 1');
    const reachEnd = () => act(async () => fireEvent(row, 'endReached'));
    await reachEnd();
    const retry = await screen.findByText('Try again', {}, { timeout: 5000 });
    const asked = demo.requests({ path }).length;
    await reachEnd();
    expect(demo.requests({ path })).toHaveLength(asked);

    demo.rule(answer(path, 2));
    fireEvent.press(retry);
    await screen.findByText('Entry 2');
    await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
  },
);
