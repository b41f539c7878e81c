import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { isOnCdn, withWidth } from '@/components/ui/Image/sizedAddress';

/** Proportions need no more than a tiny copy, where the picture network makes one. */
const smallest = (address: string) => (isOnCdn(address) ? withWidth(address, 100) : address);

const ratioOf = (address: string) =>
  new Promise<number>((tell) => {
    if (!address) return tell(1);
    Image.getSize(
      smallest(address),
      (width, height) => tell(width / height || 1),
      () => tell(1), // the picture itself tries again, in a square
    );
  });

/** Width to height of pictures, as soon as all of them are known. */
export function usePictureRatios(...addresses: (string | null | undefined)[]) {
  const key = addresses.join('\n');
  const [known, setKnown] = useState<{ key: string; ratios: number[] }>();
  useEffect(() => {
    let isWanted = true;
    void Promise.all(key.split('\n').map(ratioOf)).then((ratios) => {
      if (isWanted) setKnown({ key, ratios });
    });
    return () => {
      isWanted = false;
    };
  }, [key]);
  return known?.key === key ? known.ratios : undefined;
}
