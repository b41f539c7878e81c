let last = 0;

/** When a link or a message has last led people into the app, in milliseconds since the epoch. */
export const ledHere = {
  note: (): void => {
    last = Date.now();
  },
  at: () => last,
};
