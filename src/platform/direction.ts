/** For the view that holds everything. Phones turn their layout by themselves, by the device's language. */
export const direction: { dir?: 'rtl' } = {};

type Alignment = 'auto' | 'left' | 'right' | 'center' | 'justify';

/**
 * How a text aligns by the page; by itself some align by their letters. "left" is where the page's lines begin:
 * phones turn it with the layout.
 */
export const alignByPage = (align: Alignment = 'left'): Alignment => align;
