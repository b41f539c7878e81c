import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { isOnCdn, withWidth } from '@/components/ui/Image/sizedAddress';
import { byHttps } from '@/platform/byHttps';

/** Proportions need no more than a tiny copy, where the picture network makes one. */
const smallest = (address: string) =>
  isOnCdn(address) ? withWidth(address, 100) : byHttps(address);

/** Those seen in this run: a block that scrolls back into view has its height at once. */
const known = new Map<string, number>();

const read = (address: string) =>
  new Promise<void>((done) => {
    if (!address || known.has(address)) return done();
    Image.getSize(
      smallest(address),
      (width, height) => {
        known.set(address, width / height || 1);
        done();
      },
      () => done(),
    );
  });

/** Width to height of pictures, as soon as all of them have answered; one that did not counts as a square. */
export function usePictureRatios(...addresses: (string | null | undefined)[]) {
  const key = addresses.join('\n');
  const list = key.split('\n');
  const [answered, setAnswered] = useState<string>();
  useEffect(() => {
    let isWanted = true;
    void Promise.all(key.split('\n').map(read)).then(() => {
      if (isWanted) setAnswered(key);
    });
    return () => {
      isWanted = false;
    };
  }, [key]);
  const isReady = answered === key || list.every((address) => known.has(address));
  return isReady ? list.map((address) => known.get(address) ?? 1) : undefined;
}
