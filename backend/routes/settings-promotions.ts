import type { ReferralDetails, ReferralHistory } from '@/store/user/records';
import { invitation, promoStates } from '@backend/fixtures/promos';
import { say, sayText } from '@backend/fixtures/reference/say';
import { oneOf, read } from '@backend/http/read';
import { service } from '@backend/http/service';
import { failedPage } from '@backend/pages/bank';
import { invitationPage } from '@backend/pages/invitation';
import { findInviter, inviteCode, invitingProducts } from '@backend/world/customer/invitations';
import { applyPromo, checkPromo, promosOf } from '@backend/world/customer/promos';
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

/** The app finds the same names in the link. */
const invitationPath = (code: string, product: string) =>
  `/invite?ovra_invite_code=${code}&ovra_invite_product=${product}`;

get('REFERRAL_DETAILS', ({ world, customer, path, web }): ReferralDetails => {
  const { product } = read(path, { product: oneOf(invitingProducts) });
  const link = invitationPath(inviteCode(world, customer, product), product);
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

service('web').get(
  '/invite',
  ({ world, query }) => {
    const { ovra_invite_code: code = '', ovra_invite_product: product } = query;
    const inviter = findInviter(world, code);
    const known = invitingProducts.find((one) => one === product);
    if (!inviter || !known) return failedPage(404);
    const isChinese = inviter.language === 'ZH_HK';
    return invitationPage({
      promise: checkPromo(world, code, inviter.region, isChinese),
      language: isChinese ? 'zh' : 'en',
      path: invitationPath(code, known),
      app: world.appAddress,
    });
  },
  { open: true },
);
