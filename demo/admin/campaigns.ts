import { automatedTexts, manualTexts } from '../data/campaigns';
import { hosts } from '../hosts';
import { ok, refuse, to, type Route } from '../http';
import { shopNow } from '../shopNow';
import { kept } from '../state';

interface Campaign {
  id: number;
  type: string;
  auto_type: string | null;
  status: string;
  title: string;
  message: string;
  redirect_to: string;
  updated_at: string;
  total_device: number;
  target_device: string;
  /** When a scheduled one goes out. */
  at?: number;
  [member: string]: unknown;
}

const devices = { total: 1240, android: 512, ios: 728 };
const PAGE = 15;
const HOUR = 3_600_000;
const daysAgo = (days: number) => new Date(Date.now() - days * 24 * HOUR).toISOString();

/** As the app sends it: a wall clock's time and where that clock hangs. */
const tomorrow = () => {
  const at = Date.now() + 20 * HOUR;
  const schedule_time = new Date(at).toISOString().slice(0, 16).replace('T', ' ');
  return { at, schedule_time, timezone: '+00:00' };
};

/** Forty of one kind and six of the other: more than one page, in every state. */
const atFirst = (): Campaign[] => {
  if (shopNow() !== hosts.shop) return [];
  const states = ['scheduled', 'in_progress', 'draft'];
  const manual = Array.from({ length: 40 }, (_, index) => ({
    ...manualTexts[index % manualTexts.length]!,
    id: 900 - index,
    type: index === 0 ? 'schedule' : 'manual',
    auto_type: null,
    status: states[index] ?? 'done',
    updated_at: daysAgo(index * 4),
    total_device: index === 0 ? 0 : devices.total - index * 17,
    target_device: ['all', 'ios', 'android'][index % 3]!,
    ...(index === 0 && tomorrow()),
  }));
  const automated = automatedTexts.map((text, index) => ({
    redirect_to: 'screen=products',
    ...text,
    id: 800 - index,
    type: 'auto',
    updated_at: daysAgo(index * 9 + 2),
    total_device: 0,
    target_device: 'all',
  }));
  return [...manual, ...automated];
};

/** Those of the shop that the request is about, the newest first. */
const campaigns = () => kept(`campaigns:${shopNow()}`, () => ({ list: atFirst(), lastId: 900 }));

const shown = ({ at, ...campaign }: Campaign) => {
  const isOut = campaign.status === 'scheduled' && at !== undefined && at < Date.now();
  const [redirect_page, redirect_id] = campaign.redirect_to.split('=');
  return {
    ...campaign,
    ...(isOut && { status: 'done', total_device: devices.total }),
    redirect_page,
    redirect_id,
  };
};

const targetOf = ({ sent_to_android, sent_to_ios }: Record<string, unknown>) =>
  sent_to_android && sent_to_ios ? 'all' : sent_to_ios ? 'ios' : 'android';

const base = `${hosts.api}/api/mobile/admin/notifications`;
const find = (id?: string) => campaigns().list.find((campaign) => String(campaign.id) === id);

/** The merchant's push campaigns. */
export const campaignRoutes: Route[] = [
  to(`GET ${base}`, ({ url: { searchParams: query } }) => {
    const isAuto = query.get('type') === 'auto';
    const text = (query.get('title') ?? '').toLowerCase();
    const among = (name: string, value: string | null) =>
      !query.has(name) || query.getAll(name).includes(value ?? '');
    const found = campaigns()
      .list.map(shown)
      .filter(
        ({ type, auto_type, status, title }) =>
          (type === 'auto') === isAuto &&
          title.toLowerCase().includes(text) &&
          among('status[]', status) &&
          among('auto_type[]', auto_type),
      );
    const isRising = query.get('order_type') === 'asc';
    if (isRising) found.reverse();
    const last = query.get('next_page');
    const rest = last
      ? found.filter(({ id }) => (isRising ? id > Number(last) : id < Number(last)))
      : found;
    const data = rest.slice(0, PAGE);
    return ok({ data, next_page: rest.length > PAGE ? `${data.at(-1)?.id}` : null });
  }),
  to(`GET ${base}/count-device`, () => ok(devices)),
  to(`POST ${base}/sent`, ({ json }) => {
    const { title, message, type, schedule_time, timezone } = json;
    if (!title || !message) return refuse(422, 'Title and message are needed');
    const at =
      type === 'schedule' ? Date.parse(`${schedule_time}${timezone}`.replace(' ', 'T')) : undefined;
    if (at !== undefined && !(at > Date.now() - 60_000)) return refuse(422, 'This time is over');
    const created = {
      ...json,
      at,
      id: ++campaigns().lastId,
      status: { auto: 'draft', schedule: 'scheduled' }[String(type)] ?? 'done',
      updated_at: new Date().toISOString(),
      total_device: type === 'manual' ? devices.total : 0,
      target_device: targetOf(json),
    } as Campaign;
    campaigns().list.unshift(created);
    return ok(shown(created));
  }),
  to(`DELETE ${base}/:id`, ({ params }) => {
    const campaign = find(params.id);
    if (!campaign) return refuse(404, 'No such notification');
    campaigns().list.splice(campaigns().list.indexOf(campaign), 1);
    return ok();
  }),
  to(`POST ${base}/:id/check-auto-notification`, ({ params, json }) => {
    const running = campaigns().list.filter(
      ({ id, auto_type, status }) =>
        String(id) !== params.id && auto_type === json.auto_type && status === 'in_progress',
    );
    const most = json.auto_type === 'custom' ? 2 : 1;
    return running.length < most ? ok() : refuse(422, 'One of this kind is running');
  }),
  to(`PUT ${base}/:id/update-status-auto`, ({ params, json }) => {
    const campaign = find(params.id);
    if (!campaign) return refuse(404, 'No such notification');
    const isStart = json.status === 'draft';
    campaign.status = isStart ? 'in_progress' : 'draft';
    if (isStart) {
      campaign.updated_at = new Date().toISOString();
      campaign.target_device = targetOf(json);
    }
    return ok(shown(campaign));
  }),
];
