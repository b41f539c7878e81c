import type * as phone from './base64';

export const toBase64: typeof phone.toBase64 = (bytes) => btoa(String.fromCharCode(...bytes));
