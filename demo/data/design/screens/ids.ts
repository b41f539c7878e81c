/** The home screens by their numbers. The bar and the links name them by these. */
export const front = 1;
export const makers = 2;
