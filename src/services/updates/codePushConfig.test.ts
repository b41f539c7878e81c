import { keyValueStorage } from '@/platform/keyValueStorage';
import { phoneUpdates } from '@/testing/phoneUpdates';

test('after a crash the update that ran is not taken again; one that waited may be the cure', async () => {
  keyValueStorage.set('codepush_installed', 'ran');
  const { codePushConfig, installUpdate, isBroken } = await import('./codePushConfig'); // the start
  const found = { label: 'v3', hash: 'waited', install: async () => {} };
  await installUpdate(found, 'on return');

  codePushConfig.clearUpdate();
  expect(phoneUpdates.clearUpdates).toHaveBeenCalled();
  const isRefused = (hash: string) => isBroken({ ...found, hash, hasFailed: false } as never);
  expect(['ran', 'waited'].map(isRefused)).toEqual([true, false]);
});
