/** How a test finds a view on both platforms; with the flag, what stands inside the view stays reachable. */
export const testProperties = (id: string, isContainer = false) => ({
  testID: id,
  accessibilityLabel: id,
  accessibilityHint: id,
  ...(isContainer && { accessible: false }),
});
