import type * as phone from './files';

const read = async (path: string) => (await fetch(path)).blob();

export const formPart: typeof phone.formPart = async ({ path, mime, name }) =>
  new File([await read(path)], name, { type: mime });

export const sizeOf: typeof phone.sizeOf = async (path) => (await read(path)).size;
