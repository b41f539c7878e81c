/** The address of the page that the app runs in; an app on a phone has none. */
export const pageAddress = (): string | undefined => undefined;
