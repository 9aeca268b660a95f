import type { Country } from '@/constants/countries';
import type { Promo } from '@/store/user/records';
import { type Campaign, campaigns, invitation, type PromoState } from '@backend/fixtures/promos';
import { say, sayText } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { Refusal } from '@backend/world/core/refusal';
import { DAY } from '@backend/world/market/hours';

import type { AppliedPromo, Customer } from './customers';
import { findInviter } from './invitations';
import { amountsOf, isOpenTo, payReward } from './rewards';

/** For which a reward waits for its customer. */
const OPEN_TIME = 90 * DAY;

const NONE: Campaign = { rewards: [] };

const keyOf = (code: string) => code.trim().toUpperCase();

const campaignOf = (world: World, code: string): Campaign | undefined =>
  campaigns[code] ?? (findInviter(world, code) && { rewards: [invitation] });

/** What the code brings. */
export function checkPromo(world: World, code: string, region: Country): string {
  const campaign = campaignOf(world, keyOf(code));
  if (!campaign) throw new Refusal(0, 'We don’t know this code. Please check it.');
  if (campaign.refusal) throw new Refusal(0, campaign.refusal);
  const rewards = campaign.rewards.map((reward) => {
    const [bonus, least] = amountsOf(reward, region).texts;
    return `You get ${bonus} once you have invested ${least}.`;
  });
  return rewards.join(' ');
}

/** Each customer can apply a code once. */
export function applyPromo(world: World, customer: Customer, code: string): string {
  const message = checkPromo(world, code, customer.region);
  const applied = customer.promos ?? [];
  if (applied.some((one) => one.code === keyOf(code)))
    throw new Refusal(0, 'You have already applied this code.');
  if (findInviter(world, keyOf(code)) === customer)
    throw new Refusal(0, 'This is your own invitation. Send it to a friend.');
  const now = world.clock.now();
  const promo: AppliedPromo = { code: keyOf(code), appliedDate: new Date(now).toISOString() };
  customer.promos = [promo, ...applied];
  world.jobs.at(now + durations.promoState, () => review(world, customer, promo));
  return message;
}

function review(world: World, customer: Customer, promo: AppliedPromo): void {
  const { rewards } = campaignOf(world, promo.code) ?? NONE;
  const end = Date.parse(promo.appliedDate) + OPEN_TIME;
  promo.states = rewards.map((reward) => (isOpenTo(customer, reward) ? 'ACTIVE' : 'INELIGIBLE'));

  const settle = () => {
    promo.states = rewards.map((reward, index) => {
      const state = promo.states?.[index] ?? 'UNDER_REVIEW';
      if (state !== 'ACTIVE') return state;
      if (world.clock.now() >= end) return 'EXPIRED';
      return payReward(world, customer, reward) ? 'CREDITED' : 'ACTIVE';
    });
    if (promo.states.includes('ACTIVE')) world.jobs.at(world.clock.now() + DAY, settle);
    else if (promo.states.includes('CREDITED')) thankInviter(world, promo);
  };
  world.jobs.at(world.clock.now() + durations.promoState, settle);
}

function thankInviter(world: World, { code }: AppliedPromo): void {
  const inviter = campaigns[code] ? undefined : findInviter(world, code);
  if (!inviter) return;
  inviter.referralCount = (inviter.referralCount ?? 0) + 1;
  payReward(world, inviter, { ...invitation, least: 0 });
}

export interface PastPromo {
  code: string;
  daysAgo: number;
  states: PromoState[];
}

export const pastPromos = (world: World, past: readonly PastPromo[]): AppliedPromo[] =>
  past.map(({ code, daysAgo, states }) => ({
    code,
    states,
    appliedDate: new Date(world.clock.now() - daysAgo * DAY).toISOString(),
  }));

export const promosOf = (world: World, customer: Customer): Promo[] =>
  (customer.promos ?? []).map(({ code, appliedDate, states = [] }) => {
    const { campaignType, rewards } = campaignOf(world, code) ?? NONE;
    const expiryDate = new Date(Date.parse(appliedDate) + OPEN_TIME).toISOString().slice(0, 10);
    return {
      code,
      appliedDate,
      campaignType,
      userPromoDetails: rewards.map((reward, index) => {
        const { title, productType } = reward;
        const status = states[index] ?? 'UNDER_REVIEW';
        const [bonus, least] = amountsOf(reward, customer.region).texts;
        const todo = say(
          customer,
          `You get <highlight>${bonus}</highlight> once you have put in ${least}.`,
          `投入 ${least} 後，你可獲 <highlight>${bonus}</highlight>。`,
        );
        return {
          title: sayText(customer, title),
          status,
          type: 'BONUS',
          rewardType: say(customer, 'Cash bonus', '現金獎賞'),
          // What the other states mean is said once for all rewards.
          description: status === 'ACTIVE' ? todo : '',
          ...((status === 'ACTIVE' || status === 'EXPIRED') && { expiryDate }),
          productType,
        };
      }),
    };
  });
