import { base64 } from '@scure/base';

export const toBase64 = (bytes: Uint8Array) => base64.encode(bytes);
