import type { OneOvraPricing } from '@/home/store/records';
import type { AccountStatement, ReferralDetails, ReferralHistory } from '@/store/user/records';
import type { CommissionData } from '@/store/trade-account/accountDataThunks';
import { DEFAULT_AT_REPORTING_CURRENCY } from '@/constants/money';
import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { ExchangeEnum } from '@/constants/trade';
import { OPTION_FEE, pricing } from '@backend/fixtures/pricing';
import { ownAccount } from '@backend/http/own';
import { currency, flag, listOf, oneOf, optional, otpMode, read, text } from '@backend/http/read';
import { service } from '@backend/http/service';
import { customerOnRoad } from '@backend/http/session';
import { freeTradesLeft } from '@backend/world/brokerage/execution';
import { latestOf, movementsOf } from '@backend/world/core/movements';
import { total } from '@backend/world/core/money';
import { random } from '@backend/world/core/random';
import { today } from '@backend/world/customer/account';
import { sendCode, takeCode } from '@backend/world/customer/codes';
import { changeEmail, freeEmail } from '@backend/world/customer/customers';
import { takeStep } from '@backend/world/customer/onboarding/onboarding';
import { applyPromo, promosOf } from '@backend/world/customer/promos';
import { productLines } from '@backend/world/customer/worth';
import { accountCurrency } from '@backend/world/managed/groups';
import { feeOf, figuresOf } from '@backend/world/managed/portfolios';
import { dateOf, DAY } from '@backend/world/market/hours';

const { get, post, patch } = service('backend');

patch('ACCOUNT_PREFERRED_LANGUAGE', ({ customer, body }) => {
  customer.language = read(body, { language: oneOf(['EN', 'ZH_HK']) }).language;
});

patch('MOENGAGE_PUSH_NOTIFICATION', ({ customer, body }) => {
  customer.isPushOptedIn = read(body, { optedIn: flag }).optedIn;
});

patch('ACCOUNT_STATUS', ({ customer, body }) => {
  const { status } = read(body, { status: oneOf(['DELETION_REQUESTED', 'ACTIVE']) });
  customer.status = status;
  return { status };
});

patch('PATCH_REPORTING_CURRENCY', (call) => {
  const { world, customer, path, body } = call;
  ownAccount(call, path.atPortfolioId);
  const { reportingCurrency = DEFAULT_AT_REPORTING_CURRENCY, isTransferFundsStepCrossed } = read(
    body,
    { reportingCurrency: optional(currency), isTransferFundsStepCrossed: optional(flag) },
  );
  customer.reportingCurrency = reportingCurrency;
  if (isTransferFundsStepCrossed)
    takeStep(world, customer, 'transferFunds', [ProductEnum.ACTIVE_TRADING]);
  return { reportingCurrency };
});

const proof = (value: unknown) => read(value, { value: text, otp: text, otpMode });

/** A code for each new detail. In the brokerage the customer has shown before who they are. */
post('UPDATE_DETAILS_GENERATE_OTP', ({ world, customer, body }) => {
  const fields = read(body, {
    isAt: optional(flag),
    token: optional(text),
    email: optional(text),
    phone: optional(text),
    otpMode,
  });
  const { email, phone, otpMode: channel = 'SMS' } = fields;
  if (fields.isAt || fields.token) customerOnRoad(world, 'identity', fields.token ?? '');
  if (email) {
    freeEmail(world, email);
    sendCode(world, customer, 'new email', 'EMAIL', email);
  }
  if (phone) sendCode(world, customer, 'new mobile', channel, phone);
});

post('UPDATE_DETAILS_VALIDATE_OTP', ({ world, customer, body }) => {
  const { email, phone } = read(body, { email: optional(proof), phone: optional(proof) });
  if (email) {
    takeCode(world, customer, 'new email', email.otp, { to: email.value });
    changeEmail(world, customer, email.value);
  }
  if (phone) {
    const { value, otp, otpMode: channel = 'SMS' } = phone;
    takeCode(world, customer, 'new mobile', otp, { channel, to: value });
    const [countryCode = '', number = ''] = value.replace('+', '').split('-');
    customer.mobile = { countryCode, number, verified: true };
  }
});

const address = { streetAddress: text, city: text, state: text, postalCode: text, country: text };

post('ACCOUNT_UPDATE_TRUSTED_CONTACT', ({ customer, body }) => {
  customer.trustedContact = read(body, {
    firstName: text,
    lastName: text,
    email: optional(text),
    phone: optional(text),
    address: optional((value) => read(value, address)),
  });
});

/** One for each month since the first movement, the newest first. */
get('ACCOUNT_STATEMENTS', ({ world, customer, web }): AccountStatement[] => {
  const now = new Date(world.clock.now());
  const [first] = movementsOf(world, customer.id);
  const since = new Date(first ? latestOf(first) : now);
  const count =
    (now.getUTCFullYear() - since.getUTCFullYear()) * 12 + now.getUTCMonth() - since.getUTCMonth();
  return Array.from({ length: count }, (_, index) => {
    const date = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - 1 - index));
    const [year, month] = [String(date.getUTCFullYear()), date.getUTCMonth() + 1];
    return { year, month, url: web(`/documents/account-statement-${year}-${month}.pdf`) };
  });
});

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

/** All that the customer pays, by product line. */
get('COMMON_PRICING', ({ world, customer }): OneOvraPricing => {
  const { currency, ...lines } = productLines(world, customer);
  const worth = Object.values(lines).map((line) => line?.currentWorth.value ?? 0);
  const { US, SG } = ExchangeEnum;
  const yearly = (type: PortfolioType) => `${feeOf(customer.tier, figuresOf({ type }))}% a year`;
  const cash = customer.region === 'hk' ? PORTFOLIO_TYPES.PLOVA_HK_HKD : PORTFOLIO_TYPES.CASH;
  return {
    tier: customer.tier,
    topCardData: {
      lastUpdated: today(world, customer),
      netWorth: { value: total(worth).toNumber(), currency },
      benefitText: `${pricing[US].freeTrades} free trades in the United States each month`,
    },
    brokerage: {
      fees: `From ${Math.min(pricing[US].rate, pricing[SG].rate)}%`,
      fields: [US, SG].map((exchange) => ({
        label: titles[exchange],
        value: `${pricing[exchange].rate}%`,
        subscript: `at least ${pricing[exchange].minimum}`,
      })),
    },
    managedPortfolios: {
      fees: yearly(PORTFOLIO_TYPES.GLOBAL),
      fields: [{ label: 'Management fee', value: yearly(PORTFOLIO_TYPES.GLOBAL) }],
    },
    cashManagement: {
      fees: yearly(cash),
      fields: [{ label: 'Management fee', value: yearly(cash) }],
    },
  };
});

const titles: Record<ExchangeEnum, string> = {
  US: 'United States',
  SG: 'Singapore',
  HK: 'Hong Kong',
  AU: 'Australia',
  UCITS: 'UCITS funds',
  CRYPTO: 'Crypto',
};

/** What the customer pays in each market. */
service('tavrel').post('FETCH_COMMISSION_DATA', (call): CommissionData => {
  const { world, path, web } = call;
  const account = ownAccount(call, path.portfolioId);
  const exchange = oneOf(Object.values(ExchangeEnum));
  const exchanges = path.exchanges ? path.exchanges.split(',') : [];
  const now = new Date(world.clock.now());
  const nextMonth = Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1, 1) / DAY;
  return Object.fromEntries(
    read({ exchanges }, { exchanges: listOf(exchange) }).exchanges.map((one) => {
      const { rate, minimum, freeTrades } = pricing[one];
      const left = freeTradesLeft(world, account.id, one);
      return [
        one,
        {
          title: titles[one],
          logoUrl: web(`/media/flag-${one.toLowerCase()}.svg`),
          remainingFreeTrades: freeTrades > 0 ? left : null,
          ...(freeTrades > 0 && { freeTradesNextTopUpDate: dateOf(nextMonth) }),
          promoData: [
            {
              isActive: true,
              promoFields: [
                { type: 'HERO_TEXT', text: `${rate}%` },
                { type: 'SUB_TITLE', text: `of each trade, at least ${minimum}` },
              ],
            },
          ],
          ...(one === 'US' && {
            optionFees: {
              orderTypeToIndividualOrderBaseOvraFees: { MARKET: OPTION_FEE, LIMIT: OPTION_FEE },
              individualOrderMinimumOvraFees: OPTION_FEE,
            },
          }),
        },
      ];
    }),
  );
});
