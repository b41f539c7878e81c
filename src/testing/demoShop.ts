import { notifyManager } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { control } from '../../demo/control';
import { serve } from '../../demo/serve';
import { queryClient } from '@/services/clients/queryClient';
import { useAppStore } from '@/stores/appStore';
import { useShopInfoStore } from '@/stores/shopInfo';
import { storeShopInfo } from '@/services/shop/useShopInfo';
import { getShopInfo } from '@/services/shop/shopInfoApi';
import { hosts } from '../../demo/hosts';

// What the cache tells components is an update that React should wait for.
notifyManager.setNotifyFunction((notify) => act(notify));

/**
 * Lets the app's real clients talk to the demo shop for one test file. `demo.rule(…)` makes answers
 * slow or bad, `demo.requests(…)` tells what was asked for.
 */
export function useDemoShop({ started = true } = {}) {
  let server: Awaited<ReturnType<typeof serve>>;

  beforeAll(async () => {
    server = await serve('.', 0);
    NativeModules.SourceCode = {
      getConstants: () => ({ scriptURL: `http://127.0.0.1:${server.port}/index.bundle` }),
    };
  });
  beforeEach(async () => {
    control.reset();
    queryClient.clear();
    useAppStore.setState(useAppStore.getInitialState());
    useShopInfoStore.setState({ shopInfo: undefined });
    if (started) await startShop();
  });
  afterAll(async () => {
    queryClient.clear();
    await server.close();
  });
  return control;
}

/** What the start-up gate does before any screen shows: the shop's record is there, queries are on. */
async function startShop() {
  storeShopInfo(await getShopInfo({ shopifyDomain: hosts.shop }));
  const { queries, ...others } = queryClient.getDefaultOptions();
  queryClient.setDefaultOptions({ ...others, queries: { ...queries, enabled: true } });
}
