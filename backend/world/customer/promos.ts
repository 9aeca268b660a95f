import { COUNTRIES, type Country } from '@/constants/countries';
import type { Promo } from '@/store/user/records';
import type { Text } from '@backend/fixtures/catalogue/offers';
import {
  type Campaign,
  campaigns,
  invitation,
  type PromoState,
  type Reward,
} from '@backend/fixtures/promos';
import { sayText } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { runApart } from '@backend/world/core/apart';
import { durations } from '@backend/world/core/durations';
import { movementsOf } from '@backend/world/core/movements';
import { Refusal } from '@backend/world/core/refusal';
import { everyDay } from '@backend/world/core/repeat';
import { DAY } from '@backend/world/market/hours';

import { dateFor, today } from './account';
import type { AppliedPromo, Customer } from './customers';
import { findInviter } from './invitations';
import { amountsOf, isOpenTo, payReward } from './rewards';

/** For which a reward waits for its customer. */
const OPEN_DAYS = 90;

const NONE: Campaign = { rewards: [] };

const keyOf = (code: string) => code.trim().toUpperCase();

/** It goes to what the region has. */
const invitationIn = (region: Country): Reward =>
  region === COUNTRIES.AU ? { ...invitation, productType: 'TRADE' } : invitation;

/** Nobody for the code of a promotion. */
const inviterOf = (world: World, code: string) =>
  campaigns[code] ? undefined : findInviter(world, code);

const campaignOf = (world: World, code: string, region: Country): Campaign | undefined =>
  campaigns[code] ?? (findInviter(world, code) && { rewards: [invitationIn(region)] });

/** What one gets, where it goes and on what condition. */
function promiseOf(reward: Reward, region: Country): Text {
  const [bonus, least] = amountsOf(reward, region).texts;
  const amount = `<highlight>${bonus}</highlight>`;
  const exception = region === COUNTRIES.SG ? ' SRS savings don’t count.' : '';
  return reward.productType === 'TRADE'
    ? [
        `You get ${amount} in your brokerage account once you have put ${least} into it.`,
        `存入證券賬戶滿 ${least} 後，該賬戶可獲 ${amount}。`,
      ]
    : [
        `You get ${amount} in your portfolio once you have invested ${least} that isn’t locked in.${exception}`,
        `投資滿 ${least}（不計已鎖定的資金）後，你的投資組合可獲 ${amount}。`,
      ];
}

/** What the code brings. */
export function checkPromo(world: World, code: string, region: Country, isChinese = false): string {
  const campaign = campaignOf(world, keyOf(code), region);
  if (!campaign) throw new Refusal(0, 'We don’t know this code. Please check it.');
  if (campaign.refusal) throw new Refusal(0, campaign.refusal);
  const open = campaign.rewards.filter((reward) => isOpenTo(region, reward));
  if (open.length === 0) throw new Refusal(0, 'This code isn’t for your region.');
  const time: Text = [`You have ${OPEN_DAYS} days for that.`, `期限為 ${OPEN_DAYS} 天。`];
  return [...open.map((reward) => promiseOf(reward, region)), time]
    .map(([english, chinese]) => (isChinese && chinese) || english)
    .join(' ')
    .replaceAll(/<\/?highlight>/g, '');
}

/** On which what it asks for still counts. */
const lastDayOf = (customer: Customer, { appliedDate }: AppliedPromo) =>
  dateFor(customer, Date.parse(appliedDate) + OPEN_DAYS * DAY);

/** Also what still waits for their documents. What we pay isn't the customer's own. */
const hasPaidIn = (world: World, { id }: Customer) =>
  movementsOf(world, id).some(
    ({ kind, state }) => kind === 'deposit' && state !== 'announced' && state !== 'cancelled',
  );

/** Each customer can apply a code once. */
export function applyPromo(world: World, customer: Customer, code: string): string {
  const message = checkPromo(world, code, customer.region, customer.language === 'ZH_HK');
  const applied = customer.promos ?? [];
  if (applied.some((one) => one.code === keyOf(code)))
    throw new Refusal(0, 'You have already applied this code.');
  const inviter = inviterOf(world, keyOf(code));
  if (inviter === customer)
    throw new Refusal(0, 'This is your own invitation. Send it to a friend.');
  // Nobody joins twice, and each customer has a code for each product.
  if (inviter && applied.some((one) => inviterOf(world, one.code)))
    throw new Refusal(0, 'You have already accepted an invitation.');
  if (inviter && hasPaidIn(world, customer))
    throw new Refusal(0, 'Invitations are for new customers who haven’t added money yet.');
  enter(world, customer, keyOf(code));
  return message;
}

function enter(world: World, customer: Customer, code: string): void {
  const now = world.clock.now();
  const promo: AppliedPromo = { code, appliedDate: new Date(now).toISOString() };
  customer.promos = [promo, ...(customer.promos ?? [])];
  world.jobs.at(now + durations.promoState, () => review(world, customer, promo));
}

function review(world: World, customer: Customer, promo: AppliedPromo): void {
  const { rewards } = campaignOf(world, promo.code, customer.region) ?? NONE;
  const states = rewards.map((reward): PromoState =>
    isOpenTo(customer.region, reward) ? 'ACTIVE' : 'INELIGIBLE',
  );
  promo.states = states;

  const settle = (reward: Reward, index: number) => {
    if (states[index] !== 'ACTIVE') return;
    // First, since much may have been put in on the last day.
    if (payReward(world, customer, reward)) states[index] = 'CREDITED';
    else if (today(world, customer) > lastDayOf(customer, promo)) states[index] = 'EXPIRED';
  };
  everyDay(world, world.clock.now() + durations.promoState, () => {
    rewards.forEach((reward, index) => runApart(() => settle(reward, index)));
    if (states.includes('ACTIVE')) return true;
    if (states.includes('CREDITED')) thankInviter(world, promo);
    return false;
  });
}

/** Inviters without anything that the money could go to get it later. What is paid counts as earned. */
function thankInviter(world: World, promo: AppliedPromo): void {
  const inviter = inviterOf(world, promo.code);
  if (!inviter) return;
  const rewards = (['WEALTH', 'TRADE'] as const)
    .map((productType): Reward => ({ ...invitation, productType, least: 0 }))
    .filter((reward) => isOpenTo(inviter.region, reward));
  everyDay(world, world.clock.now(), () => {
    if (!rewards.some((reward) => payReward(world, inviter, reward))) return true;
    inviter.referralCount = (inviter.referralCount ?? 0) + 1;
    return false;
  });
}

export interface PastPromo {
  code: string;
  daysAgo: number;
}

/** A code that was applied before the world began, maybe while its promotion was still open. */
export const playPromo = (world: World, customer: Customer, { code, daysAgo }: PastPromo) =>
  world.jobs.at(world.start - daysAgo * DAY, () => enter(world, customer, code));

export const promosOf = (world: World, customer: Customer): Promo[] =>
  (customer.promos ?? []).map((promo) => {
    const { code, appliedDate, states = [] } = promo;
    const { campaignType, rewards } = campaignOf(world, code, customer.region) ?? NONE;
    const expiryDate = lastDayOf(customer, promo);
    return {
      code,
      appliedDate,
      campaignType,
      userPromoDetails: rewards.map((reward, index) => {
        const { title, productType } = reward;
        const status = states[index] ?? 'UNDER_REVIEW';
        return {
          title: sayText(customer, title),
          status,
          type: 'BONUS',
          rewardType: sayText(customer, ['Cash bonus', '現金獎賞']),
          // What the other states mean is said once for all rewards.
          description:
            status === 'ACTIVE' ? sayText(customer, promiseOf(reward, customer.region)) : '',
          ...((status === 'ACTIVE' || status === 'EXPIRED') && { expiryDate }),
          productType,
        };
      }),
    };
  });
