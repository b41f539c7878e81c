import { randomUUID } from 'node:crypto';
import { hosts } from '../hosts';
import { demoAddress, ok, refuse, to, type Call, type Route } from '../http';
import { kept } from '../state';
import { fileFrom } from './multipart';

interface Upload {
  type: string;
  content: Uint8Array;
}
const uploads = () => kept('uploads', () => new Map<string, Upload>());

const upload = (call: Call) => {
  const file = fileFrom(call.headers['content-type'], call.body, 'image');
  if (!file?.type.startsWith('image/')) return refuse(422, 'The image is missing');
  const name = randomUUID();
  uploads().set(name, file);
  return ok({ link: demoAddress(call.here, `https://${hosts.api}/uploads/${name}?v=1`) });
};

export const uploadRoutes: Route[] = [to(`POST ${hosts.api}/api/mobile/v1/uploads/image`, upload)];

/** Uploaded pictures are for everyone. */
export const uploadedRoutes: Route[] = [
  to(`GET ${hosts.api}/uploads/:name`, ({ params }) => {
    const file = uploads().get(params.name ?? '');
    return file
      ? { headers: { 'content-type': file.type }, body: file.content }
      : refuse(404, 'No such picture');
  }),
];
