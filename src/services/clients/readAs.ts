import type { AxiosResponse } from 'axios';
import { read, type Answer, type MobileApiResponse } from './answer';

/** As `read`, with the payload brought into the form that the app relies on. */
export async function readAs<Data>(
  call: Promise<Answer<MobileApiResponse<unknown>>>,
  form: (payload: unknown) => Data,
): Promise<AxiosResponse<MobileApiResponse<Data>>> {
  const answer = await read(call);
  return { ...answer, data: { ...answer.data, data: form(answer.data.data) } };
}
