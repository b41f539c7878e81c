import { openAddress } from '@/platform/openAddress';
import { copyCode } from '@/services/loyalty/copyCode';
import type { LoyaltyShareOption } from '@/services/loyalty/types';

interface Channel {
  /** The ground of its sign. */
  color: string;
  icon: string;
  /** The page or app that takes the link. */
  address: (link: string, option: LoyaltyShareOption) => string;
}

const sign = (shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="26" height="26" viewBox="0 0 24 24">${shapes}</svg>`;
const line = 'fill="none" stroke="currentColor" stroke-width="1.75" stroke-linejoin="round"';

/** `URLSearchParams` writes a blank as "+", which mail apps show. */
const query = (values: Record<string, string>) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');

export const channels: Record<string, Channel> = {
  facebook: {
    color: '#1877F2',
    icon: sign(
      '<path fill="#FFFFFF" d="M13.6 21v-7.9h2.7l.4-3.1h-3.1V8c0-.9.25-1.5 1.55-1.5h1.65V3.7c-.3 0-1.25-.1-2.4-.1-2.4 0-4 1.45-4 4.1V10H7.7v3.1h2.7V21z"/>',
    ),
    address: (u) => `https://www.facebook.com/sharer/sharer.php?${query({ u })}`,
  },
  x: {
    color: '#000000',
    icon: sign(
      '<path fill="#FFFFFF" d="M13.5 10.8 19.6 4h-1.9l-5 5.6L8.8 4H4l6.4 9.1L4 20h1.9l5.3-5.9 4.2 5.9H20zM6.7 5.4h1.4l9.2 13.2h-1.4z"/>',
    ),
    address: (url, { title: text = '' }) => `https://x.com/intent/tweet?${query({ text, url })}`,
  },
  email: {
    color: '#64646D',
    icon: sign(`<path ${line} d="M4 6.5h16v11H4zM4 7l8 6 8-6"/>`),
    address: (link, { title: subject = '', body = '' }) =>
      `mailto:?${query({ subject, body: `${body}  \nShare link: ${link}` })}`,
  },
};

export const copyIcon = sign(`<path ${line} d="M9 9h10v10H9zM15 9V5H5v10h4"/>`);

/** Hands the link to a channel. Where nothing takes it, it can be pasted. */
export async function shareLink(link: string, option: LoyaltyShareOption) {
  const address = channels[option.channel]?.address(link, option);
  if (address && !(await openAddress(address))) await copyCode(link);
}
