/*
 * Shows the wheel, spins it and lists past wins. A spin takes one of the member's turns, picks a
 * place on the wheel and leaves the giving to `win`, whose entry in the books is what the history
 * later finds.
 */
import { randomInt } from 'node:crypto';
import { badLuck, wheelGifts, wheelStyles } from '../../../data/loyalty/games';
import { ok, refuse, to, type Route } from '../../../http';
import { memberBy } from '../members';
import { base } from '../paths';
import { answer, historyPage } from '../answers';
import { chosen } from './choice';
import { playedBy } from './state';
import { win } from './win';

const path = `${base}/gamify/spin-wheel`;
/**
 * Place 0 is 401. The program and the result of a spin must agree on this, or the wheel stops at
 * the wrong item.
 */
const idOf = (place: number) => 401 + place;
const gifts = () => wheelGifts.slice(0, chosen().wheel);

export const wheelRoutes: Route[] = [
  to(`GET ${path}/program`, (call) => {
    const member = memberBy(call.url.searchParams.get('id'))?.member;
    return answer({
      turns: member ? playedBy(member).turns : 0,
      items: gifts().map((gift, place) => ({
        id: idOf(place),
        title: gift?.title ?? badLuck,
        event: gift?.event ?? 'good_luck',
      })),
      styles: wheelStyles,
    });
  }),
  to(`POST ${path}/earn`, (call) => {
    const member = memberBy(call.url.searchParams.get('id'))?.member;
    if (!member || member.type === 'excluded') return refuse(404, 'No such member');
    const played = playedBy(member);
    if (played.turns < 1) return refuse(200, 'You have no spins left.');
    // The turn is gone before the place is known, so a place without a gift costs a spin as well.
    played.turns -= 1;
    // `randomInt` leaves out its upper end: 8 items give 0 to 7. A `stopsAt` of 0 counts too,
    // thanks to `??`.
    const place = chosen().stopsAt ?? randomInt(gifts().length);
    const gift = gifts()[place];
    if (!gift) return ok({ points: 0, result: null, reward: null });
    return answer({ result: idOf(place), ...win(member, gift, 'log_spin_wheel_reward') });
  }),
  to(`GET ${path}/histories`, (call) => {
    // Entries are told apart by the title that `win` was given above; change one and the other
    // must follow. Spins that won nothing are not in the books.
    const entries = memberBy(call.url.searchParams.get('id'))?.member.entries ?? [];
    return historyPage(
      call,
      entries.filter(({ translation }) => translation?.title === 'log_spin_wheel_reward'),
    );
  }),
];
