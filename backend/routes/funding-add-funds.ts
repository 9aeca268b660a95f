/*
 * Answers what the app asks when a customer adds money: where to send it, a code to scan, the
 * confirmation of a deposit and the history of transfers. Both confirmation routes run through one
 * function, which checks the customer and the body and then calls back with the deposit. The
 * callback decides where the money goes, and a refusal it meets becomes an ordinary answer with a
 * message. Deposits and plans that can be cancelled later are tied to the call by holdsWhile.
 */
import Big from 'big.js';

import { CURRENCIES } from '@/constants/countries';
import { SRSAddFundTransferType } from '@/constants/money';
import type { DepositBankDetails } from '@/store/portfolio/records';
import type { ReceivedTransfer } from '@/store/trade-account/slice';
import { recipients } from '@backend/fixtures/reference/accounts';
import { say } from '@backend/fixtures/reference/say';
import { byMonth } from '@backend/http/months';
import { ownAccount, ownPortfolio } from '@backend/http/own';
import { amount, currency, flag, oneOf, optional, read } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { type Call, type Route, service } from '@backend/http/service';
import { drawQrCode } from '@backend/pages/qrPicture';
import { type Asset, assetOf } from '@backend/world/brokerage/assets';
import { cashMovements } from '@backend/world/brokerage/cash';
import { shares } from '@backend/world/core/money';
import { latestOf, type Movement } from '@backend/world/core/movements';
import { Refusal } from '@backend/world/core/refusal';
import { dateFor } from '@backend/world/customer/account';
import { checkIdentity } from '@backend/world/customer/onboarding/identity';
import { announceDeposit, type Deposit, depositCash } from '@backend/world/funding/deposits';
import { checkReceivers, createSummary, planOf, updateSummary } from '@backend/world/funding/plans';
import { takeSrsSteps } from '@backend/world/funding/srs';
import { virtualAccount } from '@backend/world/funding/virtualAccounts';
import { basketOf, getsMoney } from '@backend/world/managed/baskets';
import { isSrs, type ManagedPortfolio, portfoliosOf } from '@backend/world/managed/portfolios';
import { statusOf } from '@backend/world/managed/status';
import { has } from '@backend/world/market/securities';

const { get, post } = service('backend');

const { USD, SGD, HKD } = CURRENCIES;

get('BANK_DETAILS', ({ world, customer, web }): DepositBankDetails => {
  // Limited to the three currencies listed in the answer, each with a virtual account number of
  // the customer's own.
  const numberOf = (of: typeof USD | typeof SGD | typeof HKD) =>
    virtualAccount(world, customer, of).accountNumber;
  return {
    ...recipients[customer.region],
    accountNumber: { USD: numberOf(USD), SGD: numberOf(SGD), HKD: numberOf(HKD) },
    nudge: {
      description: say(
        customer,
        'Transfers reach us fastest from an account in your own name.',
        '從你本人名下的賬戶轉賬，到賬最快。',
      ),
      imageSrc: web('/media/deposit-nudge.svg'),
    },
  };
});

get('FETCH_VIRTUAL_ACCOUNT_NUMBER', ({ world, customer, path }) =>
  virtualAccount(world, customer, read(path, { currency }).currency),
);

/**
 * Counts the whole sentence in the code, not just the reference.
 */
const MAX_QR_TEXT = 200;

/** Plain text, so that no banking app would pay it. */
function paymentCode(referenceCode = '', sum?: string) {
  // Reference AB12 with the sum 500 gives “Ovra demo, reference AB12, amount 500”. Without a sum,
  // the last part is left out.
  const text = `Ovra demo, reference ${referenceCode}${sum === undefined ? '' : `, amount ${sum}`}`;
  // The text is built first because its full length is what is limited. A missing reference has
  // become empty text by now and is refused here too.
  if (!referenceCode || text.length > MAX_QR_TEXT) throw refuse(0, 'There is no such reference.');
  return new Response(new Uint8Array(drawQrCode(text)), {
    headers: { 'content-type': 'image/png' },
  });
}

get('QR_DEPOSIT', ({ path, query }) => paymentCode(path.referenceCode, query.amount));

// The same picture for the public site, where the reference has another name in the query and no
// login is needed.
service('web').get('/qr-generator', ({ query }) => paymentCode(query.refcode, query.amount), {
  open: true,
});

/** What arrives when the customer has only said that something will. */
const USUAL_AMOUNT = 1000;

/**
 * isAt is kept apart from the deposit because it only helps to choose the receiver and isn't part
 * of what gets recorded.
 */
function readDeposit(body: unknown): { deposit: Deposit; isAt: boolean } {
  const fields = read(body, {
    amount: optional(amount),
    currency,
    transferType: oneOf(Object.values(SRSAddFundTransferType)),
    isAt: optional(flag),
  });
  // A Big is an object and so counts as true even at zero. Only an amount that is missing
  // altogether makes the deposit open, and it then stands at 1000 in the currency given.
  const deposit = {
    amount: fields.amount ?? new Big(USUAL_AMOUNT),
    isAmountOpen: !fields.amount,
    currency: fields.currency,
    method: fields.transferType,
  };
  return { deposit, isAt: fields.isAt ?? false };
}

/** A deposit that isn't recorded is answered with the reason, not with an error. */
const notRecorded = (reason: string) =>
  refuse(0, reason, { bodyOf: (message) => ({ data: { message } }) });

/**
 * The steps before the callback must stay before it: once it has run, something may be recorded.
 * Identity comes first, then the fields of the body, then the hold on deposits.
 */
function confirm(
  { world, body, customer }: Pick<Call, 'world' | 'body' | 'customer'>,
  record: (deposit: Deposit) => void,
): void {
  checkIdentity(world, customer);
  const { deposit } = readDeposit(body);
  if (customer.areDepositsOnHold)
    throw notRecorded(
      say(
        customer,
        'We couldn’t record this deposit. Please contact us.',
        '未能記錄這筆存款，請聯絡我們。',
      ),
    );
  try {
    record(deposit);
  } catch (error) {
    // Only a Refusal is turned into an answer that the app shows as a message. Any other error
    // passes through unchanged and isn't mistaken for a deposit turned down.
    throw error instanceof Refusal ? notRecorded(error.message) : error;
  }
}

/** Its documents are uploaded again at each try. */
const askedByDeposit: Route['askedBy'] = ({ documents: _, ...deposit }) => deposit;

/**
 * The condition reads the movement's state whenever it is asked, so it relies on a later
 * cancellation changing this same object.
 */
function announce({ world, holdsWhile }: Call, portfolio: ManagedPortfolio, deposit: Deposit) {
  const movement = announceDeposit(world, portfolio, deposit);
  // Whoever deletes the portfolio calls back what we were to collect.
  holdsWhile(() => movement.state !== 'cancelled');
}

post(
  ['PORTFOLIO_URL', ':portfolioId', '/', 'CONFIRM_DEPOSIT'],
  (call) =>
    confirm(call, (deposit) => {
      const { world, customer, path } = call;
      // The brokerage account takes the money as cash. Any other id must belong to a portfolio
      // that ownPortfolio finds, before a deposit is announced for it.
      if (path.portfolioId === customer.brokeragePortfolioId) depositCash(world, customer, deposit);
      else announce(call, ownPortfolio(world, path.portfolioId), deposit);
      // Comes after the recording, so a deposit that was refused leaves the SRS steps untouched.
      if (deposit.method === 'SRS_TRANSFER') takeSrsSteps(world, customer);
    }),
  { askedBy: askedByDeposit },
);

// Without a portfolio: for the brokerage account, else for the customer's plan or basket, or for
// whatever waits for money.
post(
  ['PORTFOLIO_URL', 'CONFIRM_DEPOSIT'],
  (call) =>
    confirm(call, (deposit) => {
      const { world, customer, body } = call;
      // The callback is given only the deposit, so the body is read again for this one field.
      if (readDeposit(body).isAt) {
        depositCash(world, customer, deposit);
        return;
      }
      // A plan comes before a basket. Its own summary is confirmed in one go, and the deposit's
      // amount isn't used here.
      const plan = planOf(world, customer);
      if (plan) {
        const { id } = createSummary(world, plan);
        const summary = updateSummary(world, plan, id, 'CONFIRMED_BY_USER');
        call.holdsWhile(() => summary.status !== 'CANCELLED_BY_USER');
        return;
      }
      const basket = basketOf(world, customer);
      if (basket) {
        // Items that get no money are taken out before the split, so that no share is worked out
        // for them.
        const items = basket.items.filter(getsMoney);
        const percentages = items.map(({ percentage }) => percentage);
        // With 60 and 40 per cent, a deposit of 1000 becomes 600 and 400. The amounts come back in
        // the order of the items, and the index below relies on that.
        const amounts = shares(percentages, deposit.amount.toNumber());
        const allocation = items.map(({ portfolioId }, index) => ({
          portfolioId,
          amount: amounts[index] ?? 0,
        }));
        // Covers all the receivers before the first deposit is announced, so a refusal doesn't
        // leave a basket half paid. The result isn't used, so a problem has to be thrown.
        checkReceivers(world, customer.id, { currency: deposit.currency, allocation });
        for (const part of allocation)
          announceDeposit(world, ownPortfolio(world, part.portfolioId), {
            ...deposit,
            amount: new Big(part.amount),
          });
        return;
      }
      // Takes the first portfolio that isn't active yet. The comparison works both ways: an SRS
      // transfer goes only to an SRS portfolio, and any other transfer only to one that isn't.
      const [waiting] = portfoliosOf(world, customer).filter(
        (portfolio) =>
          statusOf(world, portfolio) === 'inactive' &&
          isSrs(portfolio) === (deposit.method === 'SRS_TRANSFER'),
      );
      if (!waiting) throw refuse(0, 'Please choose a portfolio first.');
      announce(call, waiting, deposit);
    }),
  { askedBy: askedByDeposit },
);

type TransferType = ReceivedTransfer['type'];

/**
 * Whatever is left at the end counts as a withdrawal, so the history has to take out conversions
 * before it calls this.
 */
function typeOf({ kind, from }: Movement): TransferType {
  if (kind === 'dividend') return 'CASH_DIVIDEND';
  if (kind === 'reward') return 'BONUS_IN';
  if (kind === 'interest') return 'INTEREST_INCOME';
  // Where a transfer comes from tells the two types apart: a source starting with “portfolio:” is
  // money from a managed portfolio.
  if (kind === 'transfer') return from.startsWith('portfolio:') ? 'WEALTH_DEPOSIT_IN' : 'TRANSFER';
  return kind === 'deposit' ? 'DEPOSIT' : 'WITHDRAWAL';
}

/** Australian companies have paid the tax on their profits already. Not all that a fund pays out comes from those. */
const frankingOf = ({ security }: Asset) => (has(security, 'ETF') ? 70 : 100);

get('TRANSFER_HISTORY', (call): Record<string, ReceivedTransfer[]> => {
  const all = cashMovements(call.world, ownAccount(call, call.path.portfolioId));
  // Months follow the customer's date, while the date field is in UTC. At eight hours ahead, a
  // movement at 17:00Z on the last day of a month is listed under the next one. Any state but
  // completed shows as PENDING. Spreading a false or undefined value adds nothing, so optional
  // fields are absent where they don't apply. The franking share goes with securities ending in
  // “:AU”: 70 for an ETF, otherwise 100.
  return byMonth(
    all.filter(({ kind }) => kind !== 'conversion'),
    (movement) => dateFor(call.customer, latestOf(movement)),
    (movement) => ({
      id: String(movement.id),
      type: typeOf(movement),
      status: movement.state === 'completed' ? 'COMPLETED' : 'PENDING',
      value: movement.amount.toNumber(),
      ...(movement.tax && { tax: movement.tax.toNumber() }),
      currency: movement.currency,
      date: new Date(latestOf(movement)).toISOString(),
      ...(movement.method === 'EGIRO' && { isInstant: true }),
      ...(movement.security && { securityName: assetOf(movement.security).name }),
      ...(movement.security?.endsWith(':AU') && {
        frankingPercentage: frankingOf(assetOf(movement.security)),
      }),
    }),
  );
});
