/** What a recogniser tells while somebody speaks. */
export interface SpeechEvents {
  onText: (text: string) => void;
  /** It no longer listens: nobody speaks, it was stopped, or it could not hear. */
  onEnd: () => void;
}
export interface Listening {
  /** What was said until then still becomes a text. */
  stop: () => void;
  /** Nothing is told any more. */
  release: () => void;
}

const load = async () => (await import('expo-speech-recognition')).ExpoSpeechRecognitionModule;

/** The phone's own speech recognition. */
export const speech = {
  isSupported: true,
  askPermission: async () => (await (await load()).requestPermissionsAsync()).granted,
  async listen(locale: string, { onText, onEnd }: SpeechEvents): Promise<Listening> {
    const recogniser = await load();
    const listeners = [
      recogniser.addListener('result', ({ results }) => {
        if (results[0]?.transcript) onText(results[0].transcript);
      }),
      recogniser.addListener('end', onEnd),
      recogniser.addListener('error', onEnd),
    ];
    recogniser.start({ lang: locale, interimResults: false });
    return {
      stop: () => recogniser.stop(),
      release: () => {
        listeners.forEach((listener) => listener.remove());
        recogniser.abort();
      },
    };
  },
};
