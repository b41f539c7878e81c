import { useFonts } from 'expo-font';

/** Registers faces that came with the app, by name and file. The first of the result tells when texts can use them. */
export const usePackagedFaces = useFonts;
