import { DancingScript_400Regular } from '@expo-google-fonts/dancing-script/400Regular';
import { OpenSans_400Regular } from '@expo-google-fonts/open-sans/400Regular';
import { Poppins_400Regular } from '@expo-google-fonts/poppins/400Regular';
import { PTSerif_400Regular } from '@expo-google-fonts/pt-serif/400Regular';
import { Raleway_400Regular } from '@expo-google-fonts/raleway/400Regular';
import { Unna_400Regular } from '@expo-google-fonts/unna/400Regular';

/** The fonts that the editor offers for texts. */
const files: Record<string, number> = {
  'Dancing Script': DancingScript_400Regular,
  'Open Sans': OpenSans_400Regular,
  Poppins: Poppins_400Regular,
  'PT Serif': PTSerif_400Regular,
  Raleway: Raleway_400Regular,
  Unna: Unna_400Regular,
};

/** The files of the faces that a text names. */
export const facesIn = (html: string) =>
  Object.fromEntries(
    Object.entries(files).flatMap(([family, file]) => {
      const face = `${family}-Regular`;
      return html.includes(face) ? [[face, file] as const] : [];
    }),
  );
