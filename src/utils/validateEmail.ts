/** Runs of plain characters with single dots between them, or anything in quotes. */
const local = /(?:[^\s<>()[\]\\.,;:@"]+(?:\.[^\s<>()[\]\\.,;:@"]+)*|".+")/;
/** Labels up to a last one of two letters or more, or an address in numbers. */
const domain = /(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,})/;
const email = new RegExp(`^${local.source}@${domain.source}$`);

/** Whether a text is an address that mail can go to, and not only one that people may type. */
export const validateEmail = (text: string) => email.test(text);
