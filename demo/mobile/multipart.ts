/** One file out of a form that was sent with files. */
export const fileFrom = (contentType: string | undefined, body: Buffer, name: string) => {
  const [, boundary] = /boundary="?([^";]+)/.exec(contentType ?? '') ?? [];
  if (!boundary) return undefined;
  // as Latin-1 text every character is one byte, so places in the text are places in the body
  const text = body.toString('latin1');
  for (const part of text.split(`--${boundary}`)) {
    const end = part.indexOf('\r\n\r\n');
    const head = part.slice(0, end);
    if (end < 0 || !head.includes(`name="${name}"`)) continue;
    const [, type = 'application/octet-stream'] = /content-type:\s*(\S+)/i.exec(head) ?? [];
    return { type, content: Buffer.from(part.slice(end + 4, -2), 'latin1') };
  }
  return undefined;
};
