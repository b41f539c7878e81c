const SCHEME = '(?:https?://)?';
// a label ends at its dot and nowhere else, so that a long text without one is refused at once
const NAME = '(?:[a-z\\d](?:[a-z\\d-]*[a-z\\d])?\\.)+[a-z]{2,}';
const NUMBERS = '\\d{1,3}(?:\\.\\d{1,3}){3}';
const PORT = '(?::\\d+)?';
const PATH = '(?:/[a-z\\d%_.~+-]*)*';
const QUERY = '(?:\\?[a-z\\d;&%_.~+=-]*)?';
const HASH = '(?:#[a-z\\d_-]*)?';
const ADDRESS = new RegExp(`^${SCHEME}(?:${NAME}|${NUMBERS})${PORT}${PATH}${QUERY}${HASH}$`, 'i');

/** Whether a text is the address of a web page, with or without its scheme. */
export const isValidHttpUrl = (text: string) => ADDRESS.test(text);
