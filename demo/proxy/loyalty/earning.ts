/*
 * Lists the ways to earn points, books the points for one that a member has completed, and tells
 * what a purchase would bring. The rules are data; what a member has used up stands in
 * `member.done`, under keys that the list and the completion must write alike. Points given here
 * are entries in the member's books, so the balance follows by itself.
 */
import { earningRules } from '../../data/loyalty/rules';
import { currencies, inDollars } from '../../graphql/money';
import { ok, refuse, to, type Route } from '../../http';
import { productBy } from '../../storefront/lookup';
import { book } from './books';
import { memberBy } from './members';
import { pointsFor, tierOf } from './orders';
import { base } from './paths';
import { answer } from './answers';

type Rule = (typeof earningRules)[number];

/** By rule, and for some rules by product. */
const keyOf = ({ id, often }: Rule, { product, resourceVideoId }: Record<string, any>) =>
  often === 'each'
    ? `${id} ${String(product?.id ?? resourceVideoId)
        .split('/')
        .at(-1)}`
    : `${id}`;

/** "05-03-1990" as "1990-03-05". */
const birthdayFrom = (written: unknown) => {
  // Anything but two digits, two digits and four digits leaves `year` undefined, and so the whole
  // result. Only the form is tested, not whether the day exists.
  const [, day, month, year] = /^(\d\d)-(\d\d)-(\d{4})$/.exec(String(written)) ?? [];
  return year && `${year}-${month}-${day}`;
};

/** These give their points by themselves. */
const byThemselves = ['create_account', 'complete_order'];

const complete: Route['answer'] = ({ json, url }) => {
  const found = memberBy(url.searchParams.get('id'));
  const data: Record<string, any> = json.data ?? {};
  const rule = earningRules.find(({ id }) => String(id) === String(data.earningId));
  // Rules that give their points by themselves are refused here, or a request could book them a
  // second time.
  if (!found || !rule || byThemselves.includes(rule.event)) return refuse(404, 'Nothing to earn');
  const { member } = found;
  if (member.type === 'excluded') return refuse(200, 'You can’t take part in this programme.');
  // For a rule done once per product the key holds both numbers: rule 12 for product 34 is "12
  // 34".
  const key = keyOf(rule, data);
  if (rule.often !== 'always' && member.done.has(key))
    return refuse(200, 'You have these points already.');

  if (rule.event === 'happy_birthday') {
    const birthday = birthdayFrom(data.birthday);
    if (!birthday) return refuse(200, 'Please choose your birthday.');
    member.birthday = birthday;
    // Marked as done even when nothing is paid today, so the birthday can't be sent again for
    // points. Sent on 5 March, "05-03-1990" goes on to the booking below; on another day the
    // answer is 0 points.
    member.done.add(key);
    // the points come on the day itself
    if (birthday.slice(5) !== new Date().toISOString().slice(5, 10)) return ok({ points: 0 });
  }
  member.done.add(key);
  // Taking the last part lets a bare number and a full id both work. If the catalogue has no such
  // product, the title from the request is used.
  const id = `gid://shopify/Product/${String(data.product?.id).split('/').at(-1)}`;
  const title = productBy({ id })?.title ?? data.product?.title;
  book(member, {
    action: 'earn',
    amount: rule.rewardValue,
    ...rule.log,
    ...(title && { data: { product: { title } } }),
  });
  return ok({ points: rule.rewardValue });
};

export const earningRoutes: Route[] = [
  // what gives its points once is gone from a member's list when it has
  to(`GET ${base}/customer/earning/list`, (call) => {
    const member = memberBy(call.url.searchParams.get('id'))?.member;
    // Only bare rule numbers are looked up. A key such as "12 34" does not match, so a rule that
    // counts per product stays on the list for the others. Without a member the list is complete.
    const open = earningRules.filter(({ id }) => !member?.done.has(String(id)));
    return answer(open.map((rule) => ({ ...rule, log: undefined, often: undefined })));
  }),
  to(`POST ${base}/customer/earning/complete`, complete),
  to(`POST ${base}/customer/earning/get-purchased-points`, ({ json }) => {
    const member = memberBy(json.shopifyCustomerId)?.member;
    // The first country with this currency stands for it, as only the rate matters. An unknown
    // currency is counted as that of the US, and an unreadable amount as 0.
    const country = Object.keys(currencies).find(
      (code) => currencies[code]!.code === json.currencyCode,
    );
    const dollars = Math.max(0, inDollars(country ?? 'US', Number(json.amount) || 0));
    if (member?.type === 'excluded') return ok({ points: 0, rewardableAmount: 0 });
    // Without a member the tier is undefined, and `pointsFor` then reckons with the lowest.
    const { points } = pointsFor(dollars, member && tierOf(member));
    return ok({ points, rewardableAmount: dollars });
  }),
];
