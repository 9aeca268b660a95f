import { Refusal } from '@backend/world/core/refusal';
import type { Promo } from '@/store/user/records';
import type { World } from '@backend/world';

import { today } from './account';
import type { Customer } from './customers';

/** What a promotion code brings; a used one is known, but worth nothing any more. */
const promos: Record<string, { title: string; message: string; isUsed?: true }> = {
  WELCOME: { title: 'Welcome bonus', message: 'You get SGD 20 once you have invested SGD 1,000.' },
  PARTNER: { title: 'Fee waiver', message: 'You pay no management fee for six months.' },
  USED: { title: 'Used code', message: 'This code has already been used.', isUsed: true },
};

const keyOf = (code: string) => code.trim().toUpperCase();

function usablePromo(code: string) {
  const promo = promos[keyOf(code)];
  if (!promo) throw new Refusal(0, 'We don’t know this code. Please check it.');
  if (promo.isUsed) throw new Refusal(0, promo.message);
  return promo;
}

export const checkPromo = (code: string) => usablePromo(code).message;

/** Each customer can apply a code once. */
export function applyPromo(world: World, customer: Customer, code: string): string {
  const message = checkPromo(code);
  const applied = customer.promos ?? [];
  if (applied.some((one) => one.code === keyOf(code)))
    throw new Refusal(0, 'You have already applied this code.');
  customer.promos = [{ code: keyOf(code), appliedDate: today(world, customer) }, ...applied];
  return message;
}

export const promosOf = (customer: Customer): Promo[] =>
  (customer.promos ?? []).map((applied) => {
    const { title, message: description } = usablePromo(applied.code);
    return {
      ...applied,
      userPromoDetails: [
        {
          title,
          description,
          status: 'ACTIVE',
          type: 'PROMO',
          rewardType: 'FEE_CREDIT',
          productType: 'WEALTH',
        },
      ],
    };
  });
