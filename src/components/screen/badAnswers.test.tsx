import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, fireEvent, renderAsync, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { useBlocks } from '@/components/core/engine/useBlocks';
import { queryClient } from '@/services/clients/queryClient';
import { collectionsQueryService } from '@/services/collections/collectionsQueryService';
import { useAppDesignStore, type DesignScreen } from '@/stores/appDesign';
import { useShopPreviewStore } from '@/stores/shopPreview';
import { useDemoShop } from '@/testing/demoShop';
import { hosts } from '../../../demo/hosts';
import { ScreenBoundary } from './ScreenBoundary';

const demo = useDemoShop();
const path = 'collections/detail';
const kitchen = collectionsQueryService.getCollectionDetail('kitchen');

function Collection() {
  const title = useQuery(kitchen).data?.data.data.title;
  return <Text>{title === undefined ? 'Loading' : `Our ${title.toLowerCase()}`}</Text>;
}
/** Draws what it has read only once it is opened. */
function Folded() {
  const { data } = useQuery(kitchen);
  return data ? <Fold title={data.data.data.title} /> : null;
}
function Fold({ title }: { title: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Text onPress={() => setOpen(true)}>{isOpen ? `Our ${title.toLowerCase()}` : 'Open'}</Text>
  );
}
const Designed = () => (
  <Text>{useBlocks('product_list').screenDefault!.blocks!.length > 0 && 'Our kitchen'}</Text>
);
const storeBadDesign = () => {
  const broken = { id: 1, type: 'product_list', default: true, blocks: null };
  useAppDesignStore.setState({ product_list: [broken as unknown as DesignScreen] });
};

test.each([
  ['an answer that has just come', Collection, () => {}],
  ['one that was there already', Collection, () => queryClient.fetchQuery(kitchen)],
  ['one that is drawn later', Folded, () => {}],
  ['the stored design', Designed, storeBadDesign],
])('a page that breaks over %s asks for it anew', async (_case, Page, prepare) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  useShopPreviewStore.setState({ shopPreview: { shopDomain: hosts.shop } as never });
  demo.rule({ path, times: 1, merge: { data: { title: null } } });
  await prepare();
  await renderAsync(
    <QueryClientProvider client={queryClient}>
      <ScreenBoundary>
        <Page />
      </ScreenBoundary>
    </QueryClientProvider>,
  );
  if (Page === Folded) fireEvent.press(await screen.findByText('Open'));
  const retry = await screen.findByText('Try again');
  await act(async () => fireEvent.press(retry));
  if (Page === Folded) fireEvent.press(await screen.findByText('Open'));
  await screen.findByText(/^Our kitchen/);
});
