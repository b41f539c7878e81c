import { request, type IncomingMessage, type OutgoingHttpHeaders } from 'node:http';
import { Readable } from 'node:stream';

/** A `fetch` whose answer arrives in pieces; the phone's own needs a phone. */
export const fetch = (
  url: string,
  { headers, signal }: { headers?: OutgoingHttpHeaders; signal?: AbortSignal },
) =>
  new Promise((done, failed) => {
    const read = (answer: IncomingMessage) => {
      const { statusCode: status } = answer;
      done({ ok: status === 200, status, body: Readable.toWeb(answer) });
    };
    const asked = request(url, { headers }, read);
    signal?.addEventListener('abort', () => asked.destroy());
    asked.on('error', failed).end();
  });
