import { people, type Person } from '../../accounts/people';
import { rewardForReferred, rewardForReferring, type Gift } from '../../data/loyalty/gifts';
import { hosts } from '../../hosts';
import { ok, refuse, to, type Route } from '../../http';
import type { Member } from './books';
import { giveCode } from './giving';
import { memberBy, memberOf } from './members';
import { base } from './paths';
import { answer } from './answers';

/** The customer whose invitation it is. */
export const ownerOf = (code: string | null): Person | undefined => {
  const wanted = code?.trim().toUpperCase();
  return wanted
    ? people().find((person) => memberOf(person).referralCode.toUpperCase() === wanted)
    : undefined;
};

export const referralLink = ({ referralCode }: Member) =>
  `https://${hosts.shop}/loyalty?vellmark_ref=${encodeURIComponent(referralCode)}`;

/** Somebody who has not bought anything yet came by an invitation: the first one counts. */
export const welcomeFriend = (friend: Member, code: string | null) => {
  const sender = ownerOf(code);
  if (!sender || friend.referredBy || friend.orders.size || friend.type === 'excluded') return;
  const { shopifyId, type } = memberOf(sender);
  if (shopifyId === friend.shopifyId || type === 'excluded') return;
  friend.referredBy = shopifyId;
  giveCode(friend, rewardForReferred);
};

const promise = ({ event, minPurchase, rewardValue }: Gift) => ({
  event,
  minPurchase,
  rewardValue,
});

export const referralRoutes: Route[] = [
  to(`GET ${base}/referral/rewards`, () =>
    ok({
      rewardForReferring: promise(rewardForReferring),
      rewardForReferred: promise(rewardForReferred),
    }),
  ),
  to(`GET ${base}/referral/settings`, (call) => {
    const owner = ownerOf(call.url.searchParams.get('refCode'));
    return answer({
      customer: owner && { firstName: owner.firstName, lastName: owner.lastName },
    });
  }),
  to(`PUT ${base}/customer/referral-code`, ({ json, url }) => {
    const found = memberBy(url.searchParams.get('id'));
    if (!found) return refuse(404, 'No such customer');
    const code = String(json.code ?? '').trim();
    if (!/^[\w-]{3,20}$/.test(code))
      return refuse(200, 'Please choose 3 to 20 letters, digits or hyphens.');
    const owner = ownerOf(code);
    if (owner && owner !== found.person) return refuse(200, 'Somebody else has this code already.');
    found.member.referralCode = code;
    return ok({ code });
  }),
];
