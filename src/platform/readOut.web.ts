export const useIsReadOut = () => false;
