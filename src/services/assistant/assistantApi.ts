import { CONFIG } from '@/config/config';
import { createClient } from '@/services/clients/axiosConfig';
import { mobileAPIMiddleware } from '@/services/clients/mobileApiClient';
import { recordOf, recordsOf, textOf } from '@/utils/records';
import type { ConciergeMessage, ConciergeMetadata, ConciergeRequest } from './types';

const baseURL = `${CONFIG.ASSISTANT_URL}/api/product-assistant`;

/** Signed as the requests to our own API are. Failures reach the caller. */
const client = createClient({ baseURL });
client.interceptors.request.use(mobileAPIMiddleware);

/** The conversation of this device in this shop. */
export const getChatInfo = async (device_token: string) => {
  const { data } = await client.get('/info', { params: { device_token } });
  const id = recordOf(recordOf(data)?.data)?.id;
  if (!id) throw new Error('The assistant named no conversation.');
  return { data: { id: String(id) } };
};

const messageOf = ({ id, role, message, metadata }: Record<string, unknown>): ConciergeMessage => ({
  id: String(id),
  role: role === 'human' ? 'human' : 'assistant',
  message: textOf(message),
  metadata: recordOf<ConciergeMetadata>(metadata),
});

export interface ConciergeMessagesPage {
  /** The newest first. */
  messages: ConciergeMessage[];
  /** Where older ones begin; the empty text when there are none. */
  next: string;
}

export const getChatMessages = async (params: {
  cid: string;
  per_page: number;
  next_cursor?: string;
}): Promise<ConciergeMessagesPage> => {
  const { data: body } = await client.get('/messages', { params });
  const page = recordOf(body);
  if (!Array.isArray(page?.data)) throw new Error('The assistant gave no messages.');
  const { next_cursor } = recordOf(page.meta) ?? {};
  return { messages: recordsOf(page.data).map(messageOf), next: String(next_cursor ?? '') };
};

export const sendMessageAPI = async ({
  message,
  cid,
  no_stream,
  metadata,
  ...more
}: ConciergeRequest & { cid: string; request_id: string }) => {
  const { data } = await client.post('/messages', {
    message,
    cid,
    ...(no_stream && { no_stream: 'true' }),
    ...(metadata && { metadata }),
    ...more,
  });
  return no_stream ? data : undefined;
};

/** The service begins the conversation anew. */
export const resetChat = (cid: string) => client.post('/reset', { cid });

export const getChatSSEUrl = (cid: string) => `${baseURL}/sse?cid=${cid}`;
