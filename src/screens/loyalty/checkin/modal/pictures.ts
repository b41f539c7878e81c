import { DAILY_LOGIN_TEMPLATE } from '@/services/loyalty/useLoyaltyDailyLogin';

const svg = (shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 120">${shapes}</svg>`;

const star = (x: number, y: number, size: number, color: string) =>
  `<path fill="${color}" d="M${x} ${y - size}q${size * 0.18} ${size * 0.82} ${size} ${size}q${-size * 0.82} ${size * 0.18} ${-size} ${size}q${-size * 0.18} ${-size * 0.82} ${-size} ${-size}q${size * 0.82} ${-size * 0.18} ${size} ${-size}z"/>`;

const coin = (x: number, y: number, size: number) =>
  `<circle cx="${x}" cy="${y}" r="${size}" fill="#E88B00"/><circle cx="${x}" cy="${y - 2}" r="${size}" fill="#FFC93C"/><circle cx="${x}" cy="${y - 2}" r="${size * 0.68}" fill="#FFB400"/>${star(x, y - 2, size * 0.5, '#FFF3C4')}`;

const tick = (x: number, y: number, color: string) =>
  `<path d="M${x - 6} ${y}l4.5 4.5l8-9" fill="none" stroke="${color}" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round"/>`;

const calendar = svg(
  `<rect x="72" y="20" width="96" height="96" rx="14" fill="#E86A00"/>
   <rect x="72" y="16" width="96" height="96" rx="14" fill="#FFF7DE"/>
   <path d="M72 44V30a14 14 0 0 1 14-14h68a14 14 0 0 1 14 14v14z" fill="#FF7A1A"/>
   <rect x="92" y="7" width="8" height="20" rx="4" fill="#FFD9A8"/><rect x="140" y="7" width="8" height="20" rx="4" fill="#FFD9A8"/>
   ${[89, 113, 137].map((x) => `<rect x="${x - 5}" y="52" width="20" height="20" rx="5" fill="#FFE2A8"/>${tick(x + 4, 62, '#FF7A1A')}`).join('')}
   ${[89, 113, 137].map((x) => `<rect x="${x - 5}" y="78" width="20" height="20" rx="5" fill="#FFE2A8"/>`).join('')}
   ${coin(52, 84, 17)}${coin(190, 70, 21)}${coin(174, 100, 13)}
   ${star(44, 40, 9, '#FFC93C')}${star(196, 28, 11, '#FFE08A')}${star(62, 22, 5, '#FFFFFF')}`,
);

const gift = (box: string, shade: string, ribbon: string) =>
  `<rect x="80" y="58" width="80" height="56" rx="8" fill="${box}"/>
   <path d="M80 58h80v10h-80z" fill="${shade}"/>
   <rect x="72" y="42" width="96" height="22" rx="7" fill="${box}"/>
   <path d="M112 42h16v72h-16z" fill="${ribbon}"/>
   <path d="M120 42c-8-24-22-32-32-26c-11 7-2 26 32 26zM120 42c8-24 22-32 32-26c11 7 2 26-32 26z" fill="none" stroke="${ribbon}" stroke-width="8" stroke-linejoin="round"/>`;

const present = svg(
  `<path d="M34 112a20 20 0 0 1 6-39a30 30 0 0 1 55-8a40 40 0 0 1 66 2a26 26 0 0 1 42 12a17 17 0 0 1 2 33z" fill="#D6EFFF"/>
   ${gift('#4C9BE8', '#2F6DB8', '#FFD45C')}
   ${coin(60, 92, 14)}${coin(184, 94, 16)}
   ${star(50, 36, 9, '#FFD45C')}${star(194, 34, 11, '#FFFFFF')}${star(176, 14, 6, '#FFD45C')}`,
);

const surprise = svg(
  `<path d="M120 70L60 0h28zM120 70L108 0h24zM120 70L152 0h28zM120 70L20 20v26zM120 70L220 20v26z" fill="#FFE9A8" fill-opacity="0.45"/>
   ${gift('#FF7FA8', '#D9507E', '#FABE51')}
   ${star(56, 50, 12, '#FABE51')}${star(188, 44, 14, '#FFFFFF')}${star(38, 84, 7, '#FFFFFF')}${star(204, 88, 9, '#FABE51')}`,
);

const crown = svg(
  `<path d="M66 104l-12-62l34 24l32-48l32 48l34-24l-12 62z" fill="#FFBE00"/>
   <path d="M66 104l-4-20h116l-4 20z" fill="#E09600"/>
   <circle cx="54" cy="38" r="8" fill="#FFE08A"/><circle cx="120" cy="15" r="9" fill="#FFE08A"/><circle cx="186" cy="38" r="8" fill="#FFE08A"/>
   <path d="M120 54l12 15l-12 15l-12-15z" fill="#B03052"/><circle cx="88" cy="80" r="6" fill="#B03052"/><circle cx="152" cy="80" r="6" fill="#B03052"/>
   ${star(34, 70, 9, '#FFE08A')}${star(206, 66, 11, '#FFBE00')}${star(82, 20, 6, '#FFFFFF')}${star(164, 22, 5, '#FFFFFF')}`,
);

interface ModalLook {
  /** Rises above the card. */
  picture?: string;
  /** Of the card, in place of the page's. */
  ground?: string;
  /** Of the ribbon with the title; a look without one says its title itself. */
  ribbon?: string;
}

const looks = new Map<string, ModalLook>([
  [DAILY_LOGIN_TEMPLATE.TEMPLATE_1, { picture: calendar, ribbon: '#FFB347' }],
  [DAILY_LOGIN_TEMPLATE.TEMPLATE_2, { picture: present, ribbon: '#2F6DB8' }],
  [DAILY_LOGIN_TEMPLATE.TEMPLATE_3, { picture: surprise, ground: '#634DD0' }],
  [DAILY_LOGIN_TEMPLATE.TEMPLATE_4, { picture: crown, ground: '#330C0B', ribbon: '#B03052' }],
]);

export const lookOf = (template: string): ModalLook => looks.get(template) ?? {};
