/** For the view that holds everything. Phones turn their layout by themselves, by the device's language. */
export const direction: { dir?: 'rtl' } = {};
