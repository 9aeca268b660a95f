import { Refusal } from '@backend/world/core/refusal';

/** What a promotion code brings; a used one is known, but worth nothing any more. */
const promos: Record<string, { message: string; isUsed?: true }> = {
  WELCOME: { message: 'You get SGD 20 once you have invested SGD 1,000.' },
  PARTNER: { message: 'You pay no management fee for six months.' },
  USED: { message: 'This code has already been used.', isUsed: true },
};

export function checkPromo(code: string): string {
  const promo = promos[code.trim().toUpperCase()];
  if (!promo) throw new Refusal(0, 'We don’t know this code. Please check it.');
  if (promo.isUsed) throw new Refusal(0, promo.message);
  return promo.message;
}
