/** A part of an address as a person would write it; what can't be read stays as it is. */
export function decoded(part: string) {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}
