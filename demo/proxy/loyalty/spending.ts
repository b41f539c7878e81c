import { redemptions, type Redemption } from '../../data/loyalty/redemptions';
import { ok, refuse, to, type Route } from '../../http';
import { book, pointsOf, type Member } from './books';
import { giveCode } from './giving';
import { memberBy } from './members';
import { base } from './paths';
import { answer } from './answers';
import { limitsOf } from './records';

/** What is for the first order goes to people without one, and once. */
const isFor = ({ orders, rewards }: Member, option: Redemption) =>
  !option.isForFirstOrder || (orders.size === 0 && !rewards.some(({ gift }) => gift === option));

const record = (option: Redemption) => {
  const { event, expiredIn, id, isActive = true, minPurchase, rewardValue, steps, title } = option;
  return {
    id,
    title,
    event,
    expiredIn,
    isActive,
    minPurchase,
    rewardValue,
    spendingValue: option.spendingValue,
    settings: {
      ...limitsOf(option),
      ...steps,
      calculateType: steps && 'increment',
      maxValueForCustomerInMonth: option.maxValueForCustomerInMonth,
    },
  };
};

/** The steps that so many points pay for; none for a number that the option does not offer. */
const stepsFor = ({ spendingValue, steps }: Redemption, points: number) => {
  if (!steps) return 1;
  const count = points / spendingValue;
  const isOffered = points >= steps.minPoints && points <= steps.maxPoints;
  return isOffered && Number.isInteger(count) ? count : 0;
};

const MONTH = 30 * 86_400_000;
const givenThisMonth = ({ rewards }: Member, option: Redemption) =>
  rewards
    .filter(({ createdAt, gift }) => gift === option && Date.parse(createdAt) > Date.now() - MONTH)
    .reduce((sum, { value = 0 }) => sum + value, 0);

/** Prices and values are the programme's own, whatever the request says. */
const redeem: Route['answer'] = ({ json, url }) => {
  const member = memberBy(url.searchParams.get('id'))?.member;
  const option = redemptions.find(({ id }) => String(id) === String(json.redemptionId));
  if (!member || !option || option.isActive === false) return refuse(404, 'No such reward');
  if (member.type === 'excluded') return refuse(200, 'You can’t take part in this programme.');
  const count = stepsFor(option, Number(json.spendingValue));
  if (!count) return refuse(200, 'This reward can’t be had for so many points.');
  const price = count * option.spendingValue;
  if (price > pointsOf(member)) return refuse(200, 'You don’t have enough points.');
  if (!isFor(member, option)) return refuse(200, 'This reward is for your first order.');
  const value = count * (option.rewardValue ?? 0);
  const { maxValueForCustomerInMonth: most = Infinity } = option;
  if (givenThisMonth(member, option) + value > most)
    return refuse(200, 'That is more than you can have in a month.');

  const { code } = giveCode(member, option, { value, isStepwise: Boolean(option.steps) });
  const { event, title } = option;
  book(member, { action: 'redeem', event, title, amount: -price });
  return ok({ code });
};

export const spendingRoutes: Route[] = [
  to(`GET ${base}/customer/redemption/list`, (call) => {
    const member = memberBy(call.url.searchParams.get('id'))?.member;
    return answer(redemptions.filter((option) => !member || isFor(member, option)).map(record));
  }),
  to(`POST ${base}/customer/redemption/create-discount`, redeem),
];
