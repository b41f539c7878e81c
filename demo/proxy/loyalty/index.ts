/*
 * Joins all routes of the loyalty app and answers the requests about the customer: profile, tier,
 * history and rewards. Nearly all of them go through `memberBy`, which opens the books at the
 * first request and enters new orders at later ones, so each answer is up to date. Points are not
 * stored but summed from the books when asked for.
 */
import { refuse, to, type Route } from '../../http';
import { pointsOf } from './books';
import { campaignRoutes } from './campaign';
import { earningRoutes } from './earning';
import { checkInRoutes } from './games/checkIn';
import { streakRoutes } from './games/streak';
import { wheelRoutes } from './games/wheel';
import { memberBy, memberByOwnId } from './members';
import { base } from './paths';
import { answer, historyPage, localizations, newestFirst, page } from './answers';
import { rewardRecord, settingsFor, tierStanding } from './records';
import { ownerOf, referralLink, referralRoutes, welcomeFriend } from './referral';
import { spendingRoutes } from './spending';

const DAY = 86_400_000;
/** A part of the balance ends in six weeks. */
const nextToExpire = (points: number) =>
  points > 500
    ? { points: 250, expiresAt: new Date(Date.now() + 42 * DAY).toISOString().slice(0, 10) }
    : null;

const info: Route['answer'] = (call) => {
  const found = memberBy(call.url.searchParams.get('id'));
  if (!found) return refuse(404, 'No such customer');
  const { member, person } = found;
  // Before the points are summed, so that whatever this adds to the books is in the balance sent
  // back.
  welcomeFriend(member, call.url.searchParams.get('refCode'));
  const { firstName, lastName, email } = person;
  // The balance also decides about the expiry: 620 points announce 250 that end, while exactly 500
  // announce none.
  const points = pointsOf(member);
  return answer({
    id: member.id,
    type: member.type,
    points,
    firstName,
    lastName,
    fullName: `${firstName} ${lastName}`.trim(),
    email,
    birthday: member.birthday,
    referralCode: member.referralCode,
    referralLink: referralLink(member),
    pointExpiration: nextToExpire(points),
  });
};

/** The loyalty app that `data/integrations.ts` offers. It keeps books: see `books.ts`. */
export const loyaltyRoutes: Route[] = [
  to(`GET ${base}/shop/localizations`, localizations),
  to(`GET ${base}/shop/settings`, (call) =>
    answer(settingsFor(ownerOf(call.url.searchParams.get('refCode')))),
  ),
  to(`GET ${base}/customer/info`, info),
  to(`GET ${base}/customer/vip-tier/info`, (call) => {
    const member = memberBy(call.url.searchParams.get('id'))?.member;
    return member ? answer(tierStanding(member, call)) : refuse(404, 'No such customer');
  }),
  // the only request that names the customer by the loyalty app's own number
  to(`GET ${base}/customer/histories`, (call) => {
    // Looks only among books that are open already. Until a request by the shop's number has
    // opened them, the member is not found and the answer is 404.
    const member = memberByOwnId(call.url.searchParams.get('id'));
    return member ? historyPage(call, member.entries) : refuse(404, 'No such member');
  }),
  to(`GET ${base}/customer/rewards`, (call) => {
    // An unknown customer gets an empty page here, not a 404.
    const rewards = memberBy(call.url.searchParams.get('id'))?.member.rewards ?? [];
    // Sorted as kept, then turned into records, and cut into pages last, so the page count covers
    // all rewards.
    return answer(page(call, newestFirst(rewards).map(rewardRecord)));
  }),
  ...earningRoutes,
  ...spendingRoutes,
  ...referralRoutes,
  ...campaignRoutes,
  ...checkInRoutes,
  ...wheelRoutes,
  ...streakRoutes,
];
