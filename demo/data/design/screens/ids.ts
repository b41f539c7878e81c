/** The home screens by their numbers. */
export const welcome = 1;
export const makers = 2;
export const season = 3;
export const showroom = 4;
export const long = 5;

/** The one that the app opens with. */
export const front = welcome;
