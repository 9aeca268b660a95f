/*
 * Checks how a bank account is linked by a mandate, renewed, deleted and verified, mostly through
 * the calls that the app makes. A link starts with headers from proofOf and MANDATE_CREATION,
 * which answers with the bank's url and the mandateId. Fetching that url with an approval plays
 * the customer at the bank, and asking MANDATE_STATUS afterwards brings the link to its end. Each
 * test makes a backend of its own, so nothing carries over, and situations are set before the
 * login.
 */
import type { MandateBanks } from '@/funding/recurring/store/egiroSlice';
import { createBackend } from '@backend/index';
import { logIn, proofOf } from '@backend/testing';

test('a mandate is listed from its approval on: as being linked, then as linked', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  // The account will be one that money can go to.
  const begin = async (headers = {}) => app('MANDATE_CREATION', { bankCode: 'UOB' }, { headers });
  // Without the headers of a proof the creation is refused, so the id used below comes from the
  // second call.
  expect((await begin()).body).toMatchObject({ code: 62001 });
  const { url, mandateId } = (await begin(await proofOf(backend, app))).body;
  const ask = async (who = app) => who('MANDATE_STATUS', undefined, { path: { mandateId } });
  const lists = async () => (await app('MANDATE_BANKS')).body;
  expect((await lists()).linkingBankAccounts).toEqual([]);

  await backend.fetch(new Request(`${url}&approved=true`));
  // The bank has had its answer by now: a no that comes after the yes changes nothing, and the
  // link is still listed as under way.
  await backend.fetch(new Request(`${url}&approved=false`));
  expect((await lists()).linkingBankAccounts).toMatchObject([{ mandateId }]);
  // Knowing the id isn't enough, as it is looked up together with the customer who asks.
  expect((await ask(await logIn(backend, 'chloe'))).status).toBe(404);
  // The test doesn't move the clock between these requests, so it is the asking that brings the
  // answer on: pending three times, then active.
  for (const status of ['PENDING', 'PENDING', 'PENDING', 'ACTIVE'])
    expect((await ask()).body).toEqual({ status });
  expect((await lists()).linkedBankAccounts.at(-1)).toMatchObject({ mandateId, isVerified: false });
});

test('nothing is collected with an expired mandate', async () => {
  const backend = createBackend();
  backend.situation('mandate expired', 'mei');
  const app = await logIn(backend, 'mei');
  const collection = {
    portfolioId: 100_107,
    amount: 100,
    mandateId: 'mandate-dbs',
    sessionTimestamp: 1,
  };
  expect((await app('EGIRO_COLLECTION_INITIATE', collection)).body.message).toMatch('expired');
});

test('an expired link is renewed: the account stays one, and what was collected from it goes on', async () => {
  const backend = createBackend();
  backend.situation('mandate expired', 'mei');
  const app = await logIn(backend, 'mei');
  const banks = async () => (await app('BANK_DETAIL')).body.length as number;
  const before = await banks();
  // Looks the account up by its number, so a renewal that added a second link would show as two
  // entries. toMatchObject compares the length of lists too.
  const linked = async () => {
    const { linkedBankAccounts } = (await app('MANDATE_BANKS')).body as MandateBanks;
    return linkedBankAccounts.filter((one) => one.bankAccountNumber === '0271234567');
  };
  const skipped = async () => {
    const { body } = await app('FETCH_NOTIFICATIONS', undefined, {
      path: { page: '0', limit: '50' },
    });
    return (body as { title: string }[]).filter(({ title }) => title.includes('skipped')).length;
  };
  // One collection falls due in this week and is skipped. The count of 1 is what the end of the
  // test is held against.
  backend.clock.advance('7 days');
  expect(await skipped()).toBe(1);

  const headers = await proofOf(backend, app);
  const { url, mandateId } = (await app('MANDATE_CREATION', { bankCode: 'DBS' }, { headers })).body;
  await backend.fetch(new Request(`${url}&approved=true`));
  // The approval alone leaves the old mandate in its place. The new one has taken over once the
  // status has been asked.
  expect(await linked()).toMatchObject([{ mandateId: 'mandate-dbs', expiryStatus: 'Expired' }]);
  await app('MANDATE_STATUS', undefined, { path: { mandateId } });
  expect(await linked()).toMatchObject([
    { mandateId, expiryStatus: 'ExpiringLater', isVerified: true },
  ]);
  expect(await banks()).toBe(before);
  // Another week with the renewed link must bring no second notice.
  backend.clock.advance('7 days');
  expect(await skipped()).toBe(1);
});

test('an account that is deleted while its link is renewed stays deleted', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const numbers = async () =>
    ((await app('BANK_DETAIL')).body as { accountNumber: string }[]).map(
      (one) => one.accountNumber,
    );
  const headers = await proofOf(backend, app);
  const { url, mandateId } = (await app('MANDATE_CREATION', { bankCode: 'DBS' }, { headers })).body;
  await backend.fetch(new Request(`${url}&approved=true`));

  const [{ id: bankId }] = (await app('BANK_DETAIL')).body;
  const path = { bankId: String(bankId) };
  // The approval has been given but the status not yet asked, so the deletion falls between the
  // two.
  await app('BANK_DETAIL', { deleted: true }, { method: 'PATCH', path });
  const left = await numbers();
  expect(left).not.toContain('0271234567');
  expect((await app('MANDATE_STATUS', undefined, { path: { mandateId } })).body).toEqual({
    status: 'INACTIVE',
  });
  // Asking for the status is what finishes a link, so this is the point at which the account could
  // have come back.
  expect(await numbers()).toEqual(left);
});

test('a linked account is verified by the first money that comes from it', async () => {
  const backend = createBackend();
  backend.situation('money looked at closely', 'mei');
  const app = await logIn(backend, 'mei');
  const bankId = (await app('BANK_DETAIL')).body[1].id;
  // Takes new proof for each try, so that the two tries differ in what has happened to the account
  // and in nothing else.
  const withdraw = async () => {
    const headers = await proofOf(backend, app);
    const path = { portfolioId: '700001' };
    return (await app('WITHDRAW_FUND', { bankId, amount: 10, currency: 'SGD' }, { path, headers }))
      .status;
  };
  expect(await withdraw()).toBe(400);
  const collection = { mandateId: 'mandate-ocbc', amount: 100, sessionTimestamp: 1 };
  await app('EGIRO_COLLECTION_INITIATE', { portfolioId: 100_107, ...collection });
  // The collection needs time to arrive, and it is the arrival that lets the same withdrawal
  // through.
  backend.clock.advance('1 minute');
  expect(await withdraw()).toBe(200);
});

test('money that was on its way from a deleted account verifies no other one with its number', async () => {
  const backend = createBackend();
  const app = await logIn(backend, 'mei');
  const collection = { mandateId: 'mandate-dbs', amount: 100, sessionTimestamp: 1 };
  await app('EGIRO_COLLECTION_INITIATE', { portfolioId: 100_107, ...collection });
  const [{ id, accountNumber }] = (await app('BANK_DETAIL')).body;
  const path = { bankId: String(id) };
  await app('BANK_DETAIL', { deleted: true }, { method: 'PATCH', path });
  // The same number at another bank: if arriving money were matched by number alone, it would
  // verify this account.
  const abroad = {
    accountName: 'Mei Lim',
    accountNumber,
    bankName: 'Other',
    swiftCode: 'HARBGB2L',
  };
  const headers = await proofOf(backend, app);
  await app('BANK_DETAIL', abroad, { method: 'POST', headers });
  backend.clock.advance('1 minute');
  expect((await app('BANK_DETAIL')).body.at(-1)).toMatchObject({
    accountNumber,
    isVerified: false,
  });
});

test('somebody without a bank has no mandate either', async () => {
  const backend = createBackend();
  backend.situation('no bank', 'mei');
  const app = await logIn(backend, 'mei');
  expect((await app('MANDATE_BANKS')).body.linkedBankAccounts).toEqual([]);
});
