/** A screen around what a test draws, for `NavigationContext`. Another one covers it by `cover`, and goes by `uncover`. */
export function coverable() {
  const heard: Record<string, (() => void) | undefined> = {};
  const screen = {
    isFocused: () => true,
    addListener: (event: string, listener: () => void) => {
      heard[event] = listener;
      return () => {};
    },
  };
  return {
    screen: screen as never,
    cover: () => heard.blur?.(),
    uncover: () => heard.focus?.(),
  };
}
