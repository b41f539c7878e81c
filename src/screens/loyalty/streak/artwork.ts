/** A shopping basket. */
export const streak_content_icon =
  '<svg width="22" height="22" viewBox="0 0 22 22"><path d="M6 9l4-6.5a1.2 1.2 0 012 0L16 9" fill="none" stroke="#9A9AA3" stroke-width="1.8" stroke-linecap="round"/><path d="M3 10h16l-1.7 8.400a2 2 0 01-2 1.600H6.700a2 2 0 01-2-1.600z" fill="#F58220"/><rect x="1.500" y="8.500" width="19" height="3" rx="1.500" fill="#FFCE3D"/><path d="M7.500 14v3.500M11 14v3.500M14.500 14v3.500" stroke="#FFE3C4" stroke-width="1.600" stroke-linecap="round"/></svg>';

const star = (x: number, y: number, size: number) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0-5l1.500 3.100 3.400.5-2.500 2.400.6 3.400L0 2.800l-3 1.600.6-3.400L-4.900-1.400l3.400-.5z" fill="#E5383B"/>`;

/** A sign with the word "BONUS" under rising stars. */
export const streak_reward_bonus_point_icon = `<svg width="63" height="62" viewBox="0 0 63 62"><path d="M31.500 40L4 22l7-8zM31.500 40L17 6l10-4zM31.500 40L36 2l10 4zM31.500 40L52 14l7 8z" fill="#FFC83D"/>${star(15, 20, 1.3)}${star(31.5, 12, 1.8)}${star(48, 20, 1.3)}<rect x="3" y="31" width="57" height="25" rx="6" fill="#FFC2D1"/><rect x="5.500" y="33.500" width="52" height="20" rx="4" fill="none" stroke="#FF8FAB" stroke-width="1.500"/><path d="M10 48.500v-10h3.500a2.400 2.400 0 010 4.900H10h4a2.500 2.500 0 010 5.100zM24.500 38.500a3.400 3.400 0 00-3.400 3.400v3.200a3.400 3.400 0 006.800 0v-3.200a3.400 3.400 0 00-3.400-3.400zM32 48.500v-10l5 10v-10M41 38.500v6.600a2.800 2.800 0 005.600 0v-6.600M55.200 40a3 3 0 00-5.200 1c0 3.200 5.300 1.800 5.300 5a3 3 0 01-5.600 1.100" fill="none" stroke="#D00036" stroke-width="2.100" stroke-linecap="round" stroke-linejoin="round"/></svg>`;

const voucher = (turn: string, color: string) =>
  `<path ${turn} d="M6 10h42a3 3 0 013 3v7a4 4 0 000 8v7a3 3 0 01-3 3H6a3 3 0 01-3-3V13a3 3 0 013-3z" fill="${color}"/>`;

/** Two vouchers with a gift box. */
export const streak_reward_free_product_icon = `<svg width="55" height="44" viewBox="0 0 55 44">${voucher('transform="rotate(-9 27 24)"', '#F2CF7A')}${voucher('', '#FFF1C9')}<path d="M16 21h20v12a2 2 0 01-2 2H18a2 2 0 01-2-2z" fill="#3F7DF0"/><rect x="14" y="17" width="24" height="5" rx="1.500" fill="#5E95FA"/><path d="M24 17h4v18h-4z" fill="#E5383B"/><path d="M26 17c-1-5-8-6-8-2.500 0 2 4 2.500 8 2.500 4 0 8-.5 8-2.500 0-3.500-7-2.500-8 2.500z" fill="none" stroke="#E5383B" stroke-width="2"/></svg>`;
