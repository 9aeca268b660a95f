import { ProductEnum } from '@/constants/products';
import type { ReferralDetails, ReferralHistory } from '@/store/user/records';
import { oneOf, read } from '@backend/http/read';
import { service } from '@backend/http/service';
import { random } from '@backend/world/core/random';
import { applyPromo, promosOf } from '@backend/world/customer/promos';
import { accountCurrency } from '@backend/world/managed/groups';

const { get, post } = service('backend');

post(['ADDPROMO_URL', ':code'], ({ world, customer, path }) => ({
  message: applyPromo(world, customer, path.code),
}));

get('PROMO_HISTORY', ({ customer }): ReferralHistory => ({
  userPromos: promosOf(customer),
  disclaimers: {},
  promoStatusDescription: {},
}));

get('REFERRAL_DETAILS', ({ world, customer, path }): ReferralDetails => {
  const { product } = read(path, {
    product: oneOf([ProductEnum.WEALTH, ProductEnum.ACTIVE_TRADING]),
  });
  const code = Math.floor(random(world.seed, customer.id, product) * 36 ** 4).toString(36);
  const [currency, referralAmount] = [accountCurrency(customer), 50];
  return {
    message: `Invite a friend, and both of you get ${currency} ${referralAmount}.`,
    link: `/invite?ovra_invite_code=${code.toUpperCase().padStart(4, '0')}&ovra_invite_product=${product}`,
    currency,
    referralAmount,
    referralEarnings: 0,
    referralCount: 0,
  };
});
