/** The name under which the native shell starts the app. */
export const manifest = { name: 'quenlo', displayName: 'quenlo' } as const;
