import type { Translate } from '@/i18n/translator';
import type { LoyaltyHistoryEntry } from '../types';
import { returnPlusOrMinus } from './historyAmount';
import { ORDER_EVENTS, REWARD_EVENTS, TRANSLATIONS } from './historyTexts';

/** With at most two decimals, in the device's way of writing numbers. */
const formatNumber = (value: number) =>
  value.toLocaleString(undefined, { maximumFractionDigits: 2 });

interface NotesOptions {
  t: Translate;
  item: LoyaltyHistoryEntry;
  /** The word for the entry's points. */
  program_unit: string;
}

/** The lines under an entry's title: its order, what came on top, what a game gave. */
export function returnKeyNotes({ t, item, program_unit }: NotesOptions): string[] {
  const { event = '', action, title, translation, data } = item;
  const log = translation?.title ?? '';
  const amount = Number(item.amount) || 0;
  const sign = returnPlusOrMinus(item);
  const points = (value: number) => `${sign}${formatNumber(Math.abs(value))}`;
  const notes: string[] = [];

  if (data?.orderNumber && (ORDER_EVENTS.includes(event) || event === 'refund_order'))
    notes.push(t('integrations:complete_an_order_number', { orderNumber: `#${data.orderNumber}` }));
  if (ORDER_EVENTS.includes(event)) {
    if (data?.vipBonusPoints) {
      const tierPoints = `${points(data.vipBonusPoints)} ${program_unit}`;
      notes.push(t('integrations:complete_an_order_vip_tier_bonus', { tierPoints }));
    }
    if (data?.orderStreakBonusPoints) {
      const streakPoints = `${points(data.orderStreakBonusPoints)} ${program_unit}`;
      notes.push(t('integrations:complete_an_order_streak_bonus', { streakPoints }));
    }
  }
  if (event === 'refund_order' && action === 'deduct' && data?.vipReductionPoints) {
    const number = points(data.vipReductionPoints);
    notes.push(t('storefront:complete_an_order_bonus', { number, program_unit }));
  }
  // what the shop's people wrote about a change of theirs
  if (log === 'adjust_points' && title) notes.push(title);
  if (REWARD_EVENTS.includes(log)) {
    const reward = t(TRANSLATIONS.LOG_REWARD);
    const won = amount ? ` +${formatNumber(amount)}` : '';
    const prize = translation?.notes;
    // the key of a text, or the text itself
    const isKey = /^[\w-]+$/.test(prize ?? '');
    if (prize) notes.push(`${reward}:${won} ${isKey ? t(`storefront:${prize}`) : prize}`);
    if (event === 'store_credit' && data?.storeCreditValue) {
      const credit = formatNumber(data.storeCreditValue);
      notes.push(`${reward}: +${credit} ${t(TRANSLATIONS.STORE_CREDIT)}`);
    }
  }
  return notes;
}
