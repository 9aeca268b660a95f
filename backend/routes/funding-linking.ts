/*
 * Lets a customer link a bank account, from the request in the app to the bank's page and back.
 * MANDATE_CREATION starts the linking and answers with the url of a page at the bank, which shows
 * the mandate and, once it has an answer, redirects to the return path, for some linkings by way
 * of the login page. Both of these pages lead back into the app, which then asks MANDATE_STATUS
 * how the linking stands. The mandate's id ties the steps together.
 */
import { EGIRO_RETURN_PATH } from '@/constants/links';
import { MAX_TRANSFER_AMOUNT, MIN_TRANSFER_AMOUNT_VALUE } from '@/constants/money';
import type {
  MandateCreationAnswer,
  MandateStatusAnswer,
} from '@/funding/recurring/store/egiroThunks';
import { checkProof } from '@backend/http/proof';
import { amountOrNothing, optional, read, text } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { service } from '@backend/http/service';
import { failedPage, mandatePage } from '@backend/pages/bank';
import { returnPage } from '@backend/pages/myInfo';
import { checkIdentity } from '@backend/world/customer/onboarding/identity';
import { answerAtBank, askBank, findLinking, startLinking } from '@backend/world/funding/linking';
import { portfolioToday } from '@backend/world/managed/trading';
import { DAY } from '@backend/world/market/hours';

const { get, post } = service('backend');
const site = service('web');

// Everything that can be refused is checked before startLinking, so a refused request leaves no
// linking behind.
post('MANDATE_CREATION', (call): MandateCreationAnswer => {
  const { world, customer, body, web } = call;
  checkIdentity(world, customer);
  const { bankCode, expiry, maxAmount } = read(body, {
    bankCode: text,
    expiry: optional(text),
    maxAmount: optional(amountOrNothing),
  });
  // A plain date such as 2026-03-10 is read as midnight UTC and divides into a whole number of
  // days. One with another time leaves a fraction and an unreadable one gives NaN, and the integer
  // check below refuses both.
  const expiresOn = expiry ? Date.parse(expiry) / DAY : undefined;
  if (
    expiresOn !== undefined &&
    !(Number.isInteger(expiresOn) && expiresOn >= portfolioToday(world))
  )
    throw refuse(0, 'Please choose today or a later date.');
  // As in the app, a limit of 0 is none. Below the smallest transfer it would let nothing through.
  const limit = maxAmount?.gt(0) ? maxAmount.toNumber() : undefined;
  const least = MIN_TRANSFER_AMOUNT_VALUE.SGD;
  if (limit !== undefined && (limit < least || limit > MAX_TRANSFER_AMOUNT))
    throw refuse(0, `The payment limit can be from SGD ${least} to ${MAX_TRANSFER_AMOUNT}.`);
  // The account joins those that money may go to, so it takes what a new one takes.
  checkProof(call);
  const { mandate, bank } = startLinking(world, {
    owner: customer.id,
    holder: [customer.details.firstName, customer.details.lastName].join(' ').trim(),
    bankCode,
    expiresOn,
    maxAmount: limit,
  });
  return {
    url: web(`/bank/${bank.key}?mandateId=${mandate.id}`),
    bankName: bank.name,
    mandateId: mandate.id,
  };
});

get('MANDATE_STATUS', ({ world, customer, path }): MandateStatusAnswer => {
  const status = askBank(world, customer.id, path.mandateId);
  if (!status) throw refuse(0, 'We can’t find this bank account.', { status: 404 });
  return { status };
});

// The bank knows no session of ours: the mandate's id, which can't be guessed, stands for its login.
site.get(
  '/bank/{{bankCode}}',
  ({ world, path, query: { mandateId = '', approved }, web }) => {
    const linking = findLinking(world, mandateId);
    // An unknown mandate gives undefined here, which equals no bank code, so it gets the same 404
    // as a mandate of another bank.
    if (linking?.bank.key !== path.bankCode) return failedPage(404);
    if (linking.isPageDown) return failedPage(503);
    const here = web(`/bank/${linking.bank.key}?mandateId=${mandateId}`);
    // Without an answer the page is shown, and its links come back to this same route with the
    // answer added.
    if (!approved) return mandatePage(linking, (isApproved) => `${here}&approved=${isApproved}`);

    answerAtBank(world, linking, approved === 'true');
    const back = web(`${EGIRO_RETURN_PATH}?boTransactionRefNo=${mandateId}`);
    // The return address has a query of its own, so it is encoded to travel whole inside
    // redirectTo.
    const location = linking.returnsByLogin
      ? web(`/login?redirectTo=${encodeURIComponent(back)}`)
      : back;
    return new Response(null, { status: 303, headers: { location } });
  },
  { open: true },
);

const backToApp = (search: string) => returnPage(`ovra:/${EGIRO_RETURN_PATH}${search}`);

site.get(EGIRO_RETURN_PATH, ({ url }) => backToApp(url.search), { open: true });

site.get(
  '/login',
  ({ query: { redirectTo = '' }, web }) => {
    const back = web(EGIRO_RETURN_PATH);
    // Just our own return address is followed, and its question mark is part of the match, so a
    // longer path with the same start doesn't pass. The slice keeps what follows, such as
    // "?boTransactionRefNo=" with its id.
    return redirectTo.startsWith(`${back}?`)
      ? backToApp(redirectTo.slice(back.length))
      : returnPage('ovra://');
  },
  { open: true },
);
