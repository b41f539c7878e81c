import NiceModal from '@ebay/nice-modal-react';
import { useIsFocused, useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { findLanguage } from '@/config/languages';
import { MODAL_IDS } from '@/config/modalIds';
import { getLanguageActive } from '@/i18n/languageActive';
import { useTranslation } from '@/i18n/translator';
import { speech, type Listening } from '@/platform/speech';
import { useParams } from '@/routing/useParams';
import { useOnce } from '@/utils/once';

const localeOf = (language: string) => findLanguage(language)?.speechCode ?? 'en-GB';

/** Fills the empty search field with what somebody says. A screen that was opened for that listens at once. */
export function useVoiceSearch(onText: (text: string) => void) {
  const { t } = useTranslation();
  const { searchText, isVoiceSearch } = useParams('SearchProductScreen');
  const { setParams } = useNavigation<NavigationProp<Record<string, object>>>();
  const [isRecording, setRecording] = useState(false);
  const listening = useRef<Listening>(undefined);
  const mayListen = useRef(false);

  const explain = () => {
    Keyboard.dismiss();
    return NiceModal.show(MODAL_IDS.PermissionDeniedSheet, {
      title: t('search_filter:denied_ask_for_microphone_access'),
      message: t('search_filter:denied_ask_for_microphone_access_description1'),
      denyType: 'speechRecognized',
      isAllowed: speech.isAllowed,
    });
  };
  // Android would ask again at once for a second press, and take a second no for good
  const listen = useOnce(async () => {
    const isAllowed = await speech.askPermission().catch(() => undefined);
    if (isAllowed === undefined || !mayListen.current) return true;
    if (!isAllowed) return false;
    setRecording(true);
    listening.current?.release();
    const onEnd = () => setRecording(false);
    // a device without a recogniser just doesn't listen
    const begun = await speech
      .listen(localeOf(getLanguageActive()), { onText, onEnd })
      .catch(onEnd);
    if (mayListen.current) listening.current = begun ?? undefined;
    else begun?.release();
    return true;
  });
  /** Whoever comes back from the settings with a yes is listened to. */
  async function start() {
    if (await listen()) return;
    await explain();
    await start();
  }
  const stop = () => {
    listening.current?.stop();
    setRecording(false);
  };

  // A field with a text in it, and a screen that was left, have nothing to listen for.
  const isWaiting = useIsFocused() && !searchText;
  useEffect(() => {
    if (!isWaiting) return undefined;
    mayListen.current = true;
    return () => {
      mayListen.current = false;
      listening.current?.release();
      listening.current = undefined;
      setRecording(false);
    };
  }, [isWaiting]);

  const begin = useEffectEvent(() => {
    setParams({ isVoiceSearch: false }); // an emptied field doesn't listen once more
    void start();
  });
  useEffect(() => {
    const timer = isVoiceSearch ? setTimeout(() => begin()) : undefined;
    return () => clearTimeout(timer);
  }, [isVoiceSearch]);

  const hush = useEffectEvent(stop);
  useEffect(() => {
    if (!isRecording) return undefined;
    const keyboard = Keyboard.addListener('keyboardWillHide', () => hush());
    return () => keyboard.remove();
  }, [isRecording]);

  return { isRecording, toggle: () => (isRecording ? stop() : void start()) };
}
