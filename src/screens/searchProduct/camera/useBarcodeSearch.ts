import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from '@/i18n/translator';
import { readBarcodes } from '@/platform/camera';
import { pickPhotos } from '@/platform/photos';
import { navigate } from '@/routing/navigate';
import { findByBarcode } from '@/services/search/findByBarcode';
import { toast } from '@/stores/toast';

/** The answer is often there at once: people should see that something was found. */
const SHOWN_AT_LEAST = 1000;
/** The camera is mostly still held at the code that was just looked up. */
const REST = 3000;

/** Turns a barcode, from the camera or from a photo, into a search for its product. */
export function useBarcodeSearch() {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const [code, setCode] = useState('');
  const [picture, setPicture] = useState('');
  const last = useRef({ code: '', until: 0 });

  const warn = () =>
    toast.show({ variant: 'warning', message: t('search_filter:toast_barcode_invalid') });

  const finish = useEffectEvent((title?: string) => {
    last.current = { code, until: Date.now() + REST };
    setCode('');
    setPicture('');
    if (!isFocused) return; // something else has opened meanwhile
    if (title) navigate('ProductsScreen', { searchText: title });
    else warn();
  });
  useEffect(() => {
    if (!code) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isLeft = false;
    const answer = (title?: string) => {
      if (!isLeft) timer = setTimeout(() => finish(title), SHOWN_AT_LEAST);
    };
    // what can't be asked for ends like an unknown code: the next try may do better
    findByBarcode(code).then(
      (product) => answer(product?.title),
      () => answer(),
    );
    return () => {
      isLeft = true;
      clearTimeout(timer);
    };
  }, [code]);

  useEffect(() => {
    if (isFocused) last.current.until = Date.now() + REST;
  }, [isFocused]);

  return {
    picture,
    isSearching: code !== '',
    isScanning: isFocused && code === '',
    takeCode: (seen: string) => {
      const { code: known, until } = last.current;
      if (seen !== known || Date.now() > until) setCode((taken) => taken || seen);
    },
    pickPicture: async () => {
      const [photo] = await pickPhotos(1).catch(() => []);
      if (!photo) return;
      const [found] = await readBarcodes(photo.path).catch(() => []);
      if (!found) return warn();
      setPicture(photo.path);
      setCode(found);
    },
  };
}
