import type { speech as phone } from './speech';

/** What browsers have of it; its types are not among those of TypeScript. */
interface Recogniser {
  lang: string;
  onresult: ((event: { results: { transcript: string }[][] }) => void) | null;
  onend: (() => void) | null;
  start: () => void;
  stop: () => void;
  abort: () => void;
}
type Speaking = typeof globalThis & Record<string, (new () => Recogniser) | undefined>;
const { SpeechRecognition, webkitSpeechRecognition } = globalThis as Speaking;
const Recognition = SpeechRecognition ?? webkitSpeechRecognition;

export const speech: typeof phone = {
  isSupported: Recognition !== undefined,
  // browsers have no settings that people would come back from
  isAllowed: async () => false,
  async askPermission() {
    const sound = await navigator.mediaDevices.getUserMedia({ audio: true }).catch(() => undefined);
    sound?.getTracks().forEach((track) => track.stop());
    return sound !== undefined;
  },
  async listen(locale, { onText, onEnd }) {
    if (!Recognition) throw new Error('This browser does not recognise speech.');
    const recogniser = new Recognition();
    recogniser.lang = locale;
    recogniser.onresult = ({ results }) => {
      const text = results[0]?.[0]?.transcript;
      if (text) onText(text);
    };
    recogniser.onend = onEnd; // also after an error
    recogniser.start();
    return {
      stop: () => recogniser.stop(),
      release: () => {
        recogniser.onresult = null;
        recogniser.onend = null;
        recogniser.abort();
      },
    };
  },
};
