import type { Gift } from '../../../data/loyalty/gifts';
import { book, type Member } from '../books';
import { giveCode } from '../giving';
import { rewardRecord } from '../records';

/** Gives what a game was won with, and has the history name it. */
export const win = (member: Member, gift: Gift, title: string) => {
  const { event, rewardValue = 0 } = gift;
  const isPoints = event.startsWith('bonus_point');
  const reward = isPoints ? undefined : rewardRecord(giveCode(member, gift));
  book(member, {
    action: 'earn',
    event,
    title: gift.title,
    amount: isPoints ? rewardValue : 0,
    // the history reads it as the key of a text
    translation: { title, notes: isPoints ? 'unit_points' : event },
    ...(event === 'store_credit' && { data: { storeCreditValue: rewardValue } }),
  });
  return isPoints ? { points: rewardValue } : { reward };
};
