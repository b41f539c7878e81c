import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/services/clients/queryClient';
import { useDemoShop } from '@/testing/demoShop';
import { EarnedPoints } from './EarnedPoints';

const demo = useDemoShop();

test('what stands below moves at most once, when the first answer is that there is nothing to earn', async () => {
  const data = { points: 0, rewardableAmount: 0 };
  demo.rule({ path: 'get-purchased-points', delay: 200, body: { status: true, data } });
  render(
    <QueryClientProvider client={queryClient}>
      <EarnedPoints amount={50} />
    </QueryClientProvider>,
  );
  expect(screen.queryByText('Purchase to earn')).toBeNull(); // no promise yet
  expect(screen.toJSON()).not.toBeNull();
  await waitFor(() => expect(screen.toJSON()).toBeNull());
});
