import type { ReferralDetails, ReferralHistory } from '@/store/user/records';
import { invitation, promoStates } from '@backend/fixtures/promos';
import { say, sayText } from '@backend/fixtures/reference/say';
import { oneOf, read } from '@backend/http/read';
import { service } from '@backend/http/service';
import { inviteCode, invitingProducts } from '@backend/world/customer/invitations';
import { applyPromo, promosOf } from '@backend/world/customer/promos';
import { amountsOf } from '@backend/world/customer/rewards';

const { get, post } = service('backend');

post(['ADDPROMO_URL', ':code'], ({ world, customer, path }) => ({
  message: applyPromo(world, customer, path.code),
}));

get('PROMO_HISTORY', ({ world, customer }): ReferralHistory => ({
  userPromos: promosOf(world, customer),
  disclaimers: {},
  promoStatusDescription: Object.fromEntries(
    Object.entries(promoStates).map(([state, { name, text }]) => [
      state,
      { displayText: sayText(customer, name), description: sayText(customer, text) },
    ]),
  ),
}));

get('REFERRAL_DETAILS', ({ world, customer, path, web }): ReferralDetails => {
  const { product } = read(path, { product: oneOf(invitingProducts) });
  const link = `/invite?ovra_invite_code=${inviteCode(world, customer, product)}&ovra_invite_product=${product}`;
  const { currency, bonus, texts } = amountsOf(invitation, customer.region);
  const referralCount = customer.referralCount ?? 0;
  return {
    message: say(
      customer,
      `I invest with Ovra. Open an account with my link, and both of us get ${texts[0]}: ${web(link)}`,
      `我用 Ovra 投資。用我的連結開立賬戶，我們各得 ${texts[0]}：${web(link)}`,
    ),
    link,
    currency,
    referralAmount: bonus,
    referralEarnings: referralCount * bonus,
    referralCount,
  };
});
