/** Does something before an error that nobody caught ends the app. */
export function onCrash(act: () => void) {
  const goOn = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    if (isFatal) act();
    goOn(error, isFatal);
  });
}
