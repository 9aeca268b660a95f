/*
 * Checks money that moves by arrangement: collections from a linked bank, transfer plans, standing
 * instructions and baskets. Each test gets a new backend from start or openBasket, sets something
 * up through the app's calls, moves the clock on and then reads what has happened. Results are
 * read through the app, such as a portfolio's nav, or straight from the backend's possessions and
 * outbox. Nothing moves until the clock does, so the order of requests and clock changes is part
 * of what is tested.
 */
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';
import { startOf } from '@backend/world/core/movements';
import { portfolioDay } from '@backend/world/managed/trading';
import { dateOf } from '@backend/world/market/hours';

/**
 * Logs in one customer at a new backend. nav asks for a portfolio's value through that customer's
 * session, so it works for their own portfolios.
 */
async function start(id = 'mei') {
  const backend = createBackend();
  const app = await logIn(backend, id);
  const nav = async (portfolioId: number) => {
    const path = { portfolioId: String(portfolioId) };
    return (await app('ACCOUNT_PORTFOLIO_DETAILS', undefined, { path })).body.nav as number;
  };
  return { backend, app, nav };
}

test('a collection that is sent twice takes the money once', async () => {
  const { backend, app, nav } = await start();
  const portfolioId = 100_107;
  const before = await nav(portfolioId);
  // The sessionTimestamp tells collections apart: the same one again means the same collection, a
  // new one means more money.
  const collect = async (fields = {}) =>
    app('EGIRO_COLLECTION_INITIATE', {
      portfolioId,
      amount: 100,
      method: 'EGIRO',
      mandateId: 'mandate-dbs',
      sessionTimestamp: 1,
      ...fields,
    });
  expect((await collect()).body).toEqual({ status: 'PENDING' });
  // The request arrives and just its answer is lost, so the app sees a failure although the
  // collection has begun.
  backend.faults.next('EGIRO_COLLECTION_INITIATE', { answer: 'lost' });
  await expect(collect({ sessionTimestamp: 2 })).rejects.toThrow('fetch failed');
  backend.clock.advance('5 seconds');
  expect((await collect()).body).toEqual({ status: 'SUCCESS' });
  expect((await collect({ sessionTimestamp: 2 })).body).toEqual({ status: 'SUCCESS' });
  // Four requests were sent with two different timestamps, which makes two collections of 100.
  expect(await nav(portfolioId)).toBeCloseTo(before + 200, 2);

  // This and the next request have timestamps of their own, so that they are judged as new
  // collections and not answered as repeats.
  const tooMuch = { mandateId: 'mandate-ocbc', amount: 5001, sessionTimestamp: 4 };
  expect((await collect(tooMuch)).status).toBe(400);
  const lockedIn = { portfolioId: 100_109, sessionTimestamp: 5 };
  expect((await collect(lockedIn)).status).toBe(400);
});

test('one transfer is divided between portfolios as the plan says', async () => {
  const { backend, app, nav } = await start('chloe');
  const allocation = [
    { portfolioId: 100_201, amount: 3000 },
    { portfolioId: 100_205, amount: 7800 },
  ];
  const plan = { currency: 'HKD', totalAmount: 10_800, allocation };
  // The app rounds each half by itself.
  const halves = allocation.map((part) => ({ ...part, amount: 500.01 }));
  // The halves add up to 1000.02, a cent more than the total. The total counts, and the last part
  // gives up the cent.
  const uneven = { ...plan, totalAmount: 1000.01, allocation: halves };
  expect((await app('TRANSFER_PLANS', uneven)).body.allocation).toMatchObject([
    { amount: 500.01 },
    { amount: 500 },
  ]);
  const { id: planId, ...created } = (await app('TRANSFER_PLANS', plan)).body;
  // 3000 of 10,800 is 27.78 percent and 7800 is 72.22, which together make 100.
  expect(created.allocation.map((part: { percentage: number }) => part.percentage)).toEqual([
    27.78, 72.22,
  ]);
  const before = await Promise.all(allocation.map(({ portfolioId }) => nav(portfolioId)));
  const summary = (await app('TRANSFER_SUMMARIES', {}, { path: { planId } })).body;
  const update = async (status: string) =>
    app('TRANSFER_SUMMARY', { status }, { path: { planId, summaryId: summary.id } });
  expect((await update('CONFIRMED_BY_USER')).body.status).toBe('CONFIRMED_BY_USER');
  // Confirmed once more, as after a lost answer. The values below show that the money still moves
  // once.
  await update('CONFIRMED_BY_USER');

  const statuses = [];
  // Each 20 seconds bring the transfer one stage further, and the keys of summaryInfo name the
  // stage it has reached.
  for (let step = 0; step < 3; step += 1) {
    backend.clock.advance('20 seconds');
    const query = { appendSummaryInfo: 'true' };
    const { body } = await app('ACCOUNT_TRANSFER_PLAN', undefined, { query });
    statuses.push(...Object.keys(body.summaryInfo));
  }
  expect(statuses).toEqual(['IDENTIFIED', 'RECEIVED', 'PROCESSED']);
  expect((await update('CANCELLED_BY_USER')).status).toBe(400);
  const after = await Promise.all(allocation.map(({ portfolioId }) => nav(portfolioId)));
  // The second portfolio's value rises by 1000 for HKD 7,800, so it isn't counted in HKD but at
  // 7.8 to one. Rounding to whole units hides small differences.
  expect(after.map((value, index) => Number((value - (before[index] ?? 0)).toFixed(0)))).toEqual([
    3000, 1000,
  ]);
  // The mail that the app promises
  const mails = backend.outbox().filter(({ channel }) => channel === 'EMAIL');
  // The mails name the amounts as they were sent, not as they were converted.
  expect(mails.slice(-2).map(({ text }) => text)).toEqual([
    expect.stringContaining('HKD 3,000.00'),
    expect.stringContaining('HKD 7,800.00'),
  ]);
});

test('a plan, an instruction and what they have begun leave a locked portfolio alone', async () => {
  const { backend, app, nav } = await start('chloe');
  // The refusals are compared with an English text below, so the language has to be set first.
  backend.customer('chloe').language = 'EN';
  const draft = { type: 'PLOVA_GUARANTEED_HKD', maturityPeriod: '6' };
  const { id: portfolioId } = (await app('PORTFOLIO_URL', draft, { method: 'POST' })).body;
  const plan = { currency: 'HKD', totalAmount: 2000, allocation: [{ portfolioId, amount: 2000 }] };
  const path = { planId: (await app('TRANSFER_PLANS', plan)).body.id as string };
  const begin = async () => (await app('TRANSFER_SUMMARIES', {}, { path })).body.id as string;
  const confirm = (summaryId: string) =>
    app('TRANSFER_SUMMARY', { status: 'CONFIRMED_BY_USER' }, { path: { ...path, summaryId } });
  // Three kinds of transfer are prepared before the lock: this one has time to arrive, the next is
  // begun but not confirmed, and the two late ones are confirmed with no time left to arrive.
  await confirm(await begin());
  const left = await begin();
  backend.clock.advance('2 minutes');
  const late = [await begin(), await begin()];
  for (const one of late) await confirm(one);
  expect((await app('LOCK_IN_PORTFOLIO', { portfolioId })).status).toBe(200);

  // Every way of adding money is tried after the lock: confirming what was begun, beginning anew,
  // making or changing a plan, and a standing instruction.
  const answers = [
    await confirm(left),
    await app('TRANSFER_SUMMARIES', {}, { path }),
    await app('TRANSFER_PLANS', plan),
    await app('TRANSFER_PLAN', plan, { path }),
    await app(
      'STANDING_INSTRUCTIONS',
      {
        ...weeklyTransfer,
        fromPortfolioId: 100_201,
        toPortfolioId: portfolioId,
        deductionSource: 'CASH',
      },
      { method: 'POST' },
    ),
  ];
  expect(answers.map(({ body }) => body.message)).toEqual(
    answers.map(() => 'This portfolio is locked in. You can add funds after its term.'),
  );
  backend.clock.advance('2 minutes');
  // The 2000 that arrived before the lock, and nothing since.
  expect(await nav(portfolioId)).toBe(2000);
  // What was on its way waits beside it, for a rate of its own.
  const newId = String(backend.possessions('chloe').portfolios.at(-1)?.id);
  const waiting = await app('ACCOUNT_PORTFOLIO_DETAILS', undefined, {
    path: { portfolioId: newId },
  });
  // The two late transfers of 2000 make 4000. They are in a new portfolio that isn't locked yet
  // and offers to be.
  expect(waiting.body).toMatchObject({
    nav: 4000,
    status: 'inactive',
    guaranteedPortfolioDetails: { lockInCtaInfo: {} },
  });
});

/**
 * The instruction that the tests below start from, each replacing the fields it is about. For a
 * weekly one, day 1 is Monday.
 */
const weeklyTransfer = {
  toPortfolioId: 100_107,
  amount: 200,
  currency: 'SGD',
  frequency: 'Weekly',
  dayOrDate: 1,
  deductionSource: 'BANK',
  linkedBankAccount: { bankAccountNumber: '0271234567' },
};

test('two transfers from one bank on the same day are both made', async () => {
  const { backend, app } = await start();
  // Each Monday, as the one that she has.
  const other = { ...weeklyTransfer, toPortfolioId: 100_101 };
  await app('STANDING_INSTRUCTIONS', other, { method: 'POST' });
  // A Monday, 09:00 in Singapore. Her own instruction and the new one fall due together, and
  // neither may be taken for a repeat of the other.
  backend.clock.set('2026-03-09T01:00:00Z');
  const { movements } = backend.possessions('mei');
  expect(movements.filter(({ method }) => method === 'EGIRO').map(({ to }) => to)).toEqual([
    'portfolio:100102',
    'portfolio:100101',
  ]);
});

test.each([
  ['the named source, not another account that is sent along', { deductionSource: 'CASH' }],
  ['cash where no source is named', { deductionSource: undefined }],
  ['every day, without a day', { deductionSource: 'CASH', frequency: 'Daily', dayOrDate: null }],
])('an instruction uses %s', async (_name, fields) => {
  const { app } = await start();
  // The linked bank account from weeklyTransfer is still sent in each case, so the answer shows
  // that it doesn't decide the source. The target's id may come as text.
  const { body } = await app(
    'STANDING_INSTRUCTIONS',
    { ...weeklyTransfer, fromPortfolioId: 100_107, toPortfolioId: '100101', ...fields },
    { method: 'POST' },
  );
  expect(body).toMatchObject({ fromPortfolio: { id: 100_107 }, deductionSource: 'CASH' });
});

test('only an instruction that is accepted opens a portfolio for its money', async () => {
  const { backend, app } = await start('siti');
  const count = () => backend.possessions('siti').portfolios.length;
  const before = count();
  const ask = async (fields: object) => {
    const draft = { type: 'PLOVA', name: 'Rainy day' };
    const body = { ...weeklyTransfer, deductionSource: undefined, fromPortfolioId: '', ...fields };
    return app('STANDING_INSTRUCTIONS', { ...body, createPortfolioDto: draft }, { method: 'POST' });
  };
  // The first try names a portfolio that belongs to another customer, the second has no day for a
  // weekly transfer and the third is for too small an amount. The portfolios are counted after all
  // three.
  expect((await ask({ toPortfolioId: 100_101 })).status).toBe(400);
  expect((await ask({ toPortfolioId: 100_301, dayOrDate: null })).status).toBe(400);
  expect((await ask({ toPortfolioId: 100_301, amount: 0.99 })).status).toBe(400);
  expect(count()).toBe(before);
  expect((await ask({ toPortfolioId: 100_301 })).status).toBe(200);
  expect(count()).toBe(before + 1);
});

test('a standing instruction runs on its day, moves on when skipped, and rests when paused', async () => {
  const { backend, app, nav } = await start();
  const list = async () =>
    (await app('STANDING_INSTRUCTIONS')).body.standingInstructions as {
      id: string;
      skipDate: string;
      fromPortfolio: { id: number | string };
    }[];
  const [monthly, weekly] = await list();
  expect([monthly?.skipDate, weekly?.skipDate]).toEqual(['2026-03-10', '2026-03-09']);
  const change = async (id: string | undefined, body: object) =>
    app('STANDING_INSTRUCTIONS', body, { method: 'PATCH', path: { instructionId: id ?? '' } });
  // The second request is the first one again, after a lost answer.
  const skipped = { skipNextTransfer: true, skipDate: weekly?.skipDate };
  const answers = [await change(weekly?.id, skipped), await change(weekly?.id, skipped)];
  expect(answers.map(({ status }) => status)).toEqual([200, 200]);
  // Changing the amount must not bring the skipped transfer back.
  await change(weekly?.id, { ...weeklyTransfer, amount: 300, skip: false, hidden: true });
  expect((await list())[1]?.skipDate).toBe('2026-03-16');
  // No bank lets so much through at once.
  expect((await change(weekly?.id, { ...weeklyTransfer, amount: 200_001 })).status).toBe(400);
  // Nor so little where its owner has set a limit.
  const little = { amount: 99, linkedBankAccount: { bankAccountNumber: '6439876543' } };
  expect((await change(weekly?.id, { ...weeklyTransfer, ...little })).status).toBe(400);
  // 30 March isn't the next transfer, which is on the 16th by now, so it can't be skipped.
  expect((await change(weekly?.id, { ...skipped, skipDate: '2026-03-30' })).status).toBe(400);

  const before = await nav(100_107);
  backend.clock.set('2026-03-10T01:00:00Z');
  // The check leaves room for the market: it asks for a fall of more than 450, not for an exact
  // value.
  expect(await nav(100_107)).toBeLessThan(before - 450);
  expect((await list())[0]?.skipDate).toBe('2026-04-10');
  await change(monthly?.id, { status: 'PAUSED' });
  await change(weekly?.id, { delete: true });
  const paused = await nav(100_107);
  backend.clock.set('2026-04-10T01:00:00Z');
  // With the instruction paused nothing is taken on 10 April, so the value can grow past what it
  // was a month before.
  expect(await nav(100_107)).toBeGreaterThan(paused);
  // A paused instruction stays in the list, while a deleted one is gone from it.
  expect(await list()).toHaveLength(1);

  // The first one comes on the next Monday, the others every other week.
  const biweekly = { ...weeklyTransfer, frequency: 'Biweekly' };
  const { body: fortnightly } = await app('STANDING_INSTRUCTIONS', biweekly, { method: 'POST' });
  // Skipping 13 April moves a biweekly transfer on by two weeks, to 27 April.
  await change(fortnightly.id, { skipNextTransfer: true, skipDate: fortnightly.skipDate });
  expect([fortnightly.skipDate, (await list())[1]?.skipDate]).toEqual(['2026-04-13', '2026-04-27']);
});

// The last date of each row is announced but not reached. Friday 25 December moves to Monday the
// 28th and 1 January to the 4th, yet later dates are counted from the original day: biweekly goes
// on with 8 January. Day 31 becomes the last day of a shorter month: 28 February is a Sunday, so
// it moves to 1 March. Daily transfers aren't moved at all.
test.each([
  ['Daily', 1, ['2026-12-24', '2026-12-25', '2026-12-26', '2026-12-27']],
  ['Weekly', 5, ['2026-12-28', '2027-01-04', '2027-01-08', '2027-01-15']],
  ['Biweekly', 5, ['2026-12-28', '2027-01-08', '2027-01-22', '2027-02-05']],
  ['Monthly', 1, ['2027-01-04', '2027-02-01', '2027-03-01', '2027-04-01']],
  ['Monthly', 31, ['2026-12-31', '2027-02-01', '2027-03-01', '2027-03-31']],
])('what is moved %s on %i is moved on the days that were announced', async (...row) => {
  const [frequency, dayOrDate, dates] = row;
  const { backend, app } = await start();
  backend.clock.set('2026-12-23T04:00:00Z');
  const way = { fromPortfolioId: 100_107, toPortfolioId: 100_101, amount: 1, currency: 'SGD' };
  const body = { ...way, frequency, dayOrDate };
  const { id } = (await app('STANDING_INSTRUCTIONS', body, { method: 'POST' })).body;
  const announced: string[][] = [];
  // Notes what is announced before the clock reaches the date, then goes to noon of that day in
  // Singapore, by when the transfer must have been made.
  for (const date of dates.slice(0, -1)) {
    const { standingInstructions } = (await app('STANDING_INSTRUCTIONS')).body;
    const next = standingInstructions.find((one: { id: string }) => one.id === id);
    announced.push([next.skipDate, next.dateAfterSkip]);
    backend.clock.set(`${date}T12:00:00+08:00`);
  }
  // Movements carry the instruction's id in their remarks, which keeps the customer's other
  // instructions out of the comparison.
  const made = backend
    .possessions('mei')
    .movements.filter(({ remarks }) => remarks === id)
    .map((movement) => dateOf(portfolioDay(startOf(movement))));
  expect(made).toEqual(dates.slice(0, -1));
  expect(announced).toEqual(made.map((date, index) => [date, dates[index + 1]]));
});

test('children can be tagged to portfolios, until they are removed', async () => {
  const { app } = await start();
  const path = { portfolioId: '100106' };
  const child = async () =>
    (await app('ACCOUNT_PORTFOLIO_DETAILS', undefined, { path })).body.childData;
  expect(await child()).toMatchObject({
    childName: 'Ella',
    childGoalData: { childGoal: 'EDUCATION' },
  });
  await app('GET_ALL_KIDS', undefined, { method: 'DELETE', path: { kidId: 'ella' } });
  // Removing the child clears the tag, while the portfolio itself can still be opened.
  expect(await child()).toBeNull();
});

const share = (portfolioType: string, allocationPercentage: number) => ({
  portfolioType,
  theme: null,
  allocationPercentage,
});

async function openBasket() {
  const { backend, app } = await start();
  const portfolioDetails = [share('CORE_BALANCED', 75), share('REIT', 25)];
  const { body } = await app('PORTFOLIO_BASKET', { portfolioDetails, isCKAPassed: true });
  const authorization = `Bearer ${await tokenOf(backend)}`;
  return {
    app,
    path: { basketId: body.id },
    // Sends a plain request with a token, as this deposit names no portfolio: the backend has to
    // divide it by the basket's shares. The answer is returned as text so that a refusal can be
    // read.
    pay: async (amount: number): Promise<string> => {
      const request = new Request('http://localhost/backend/portfolios/confirm-deposit', {
        method: 'POST',
        headers: { authorization },
        body: JSON.stringify({ amount, currency: 'SGD', transferType: 'PAYNOW' }),
      });
      return (await backend.fetch(request)).text();
    },
    // Moves the clock on by a minute before it looks, so that what was just paid has arrived. It
    // shows the customer's last two portfolios, which after a deletion include an older one.
    portfolios: () => {
      backend.clock.advance('1 minute');
      const { portfolios, movements } = backend.possessions('mei');
      return portfolios.slice(-2).map(({ id, type, value }) => ({
        id,
        type,
        value: value.toNumber(),
        paid: movements
          .filter(({ to }) => to === `portfolio:${id}`)
          .map(({ amount }) => amount.toNumber()),
      }));
    },
  };
}

test('a recommended basket becomes portfolios that one transfer pays for', async () => {
  const { pay, portfolios } = await openBasket();
  await pay(1340);
  // The shares are 1005 and 335. The first portfolio shows 750 because its value is in another
  // currency, at 1.34 to one.
  expect(portfolios()).toMatchObject([{ value: 750 }, { value: 335 }]);
  // 75 percent is 75.015, rounded to 75.02. The other gets the remaining 25, so that the parts add
  // up to what was paid.
  await pay(100.02);
  expect(portfolios()).toMatchObject([{ paid: [1005, 75.02] }, { paid: [335, 25] }]);
});

test('a basket’s transfer goes to no portfolio without a share, and to none that is deleted', async () => {
  const { app, path, pay, portfolios } = await openBasket();
  const change = (...basketItems: object[]) =>
    app('PORTFOLIO_BASKET', { basketItems }, { method: 'PATCH', path });
  await change(share('CORE_BALANCED', 100), share('REIT', 0));
  await pay(1340);
  // A share of 0 makes no movement at all, rather than one of nothing.
  expect(portfolios()).toMatchObject([{ paid: [1340] }, { type: 'REIT', paid: [] }]);

  // The second share is restored first, so that the refusal below comes from the deletion and not
  // from a share of 0.
  await change(share('CORE_BALANCED', 75), share('REIT', 25));
  const gone = portfolios().at(-1)?.id;
  const of = { path: { portfolioId: String(gone) } };
  await app('PORTFOLIO_URL', { hidden: true }, { method: 'PATCH', ...of });
  expect(await pay(1340)).toMatch('choose the portfolios');
  // The refusal is whole: the portfolio that is left doesn't get its part of the second payment
  // either.
  expect(portfolios()).toMatchObject([{}, { type: 'CORE_BALANCED', paid: [1340] }]);
});

/**
 * Logs in with a request of its own, to get the token that openBasket puts in its header.
 */
async function tokenOf(backend: ReturnType<typeof createBackend>): Promise<string> {
  const { password } = backend.accounts();
  const answer = await backend.fetch(
    new Request('http://localhost/backend/auth/login', {
      method: 'POST',
      headers: { 'x-client-timestamp': '1' },
      body: JSON.stringify({ email: 'mei@demo.example', password }),
    }),
  );
  return ((await answer.json()) as { access_token: string }).access_token;
}

test('while documents are missing cash is invested, but nothing is taken from the bank', async () => {
  const { backend, app } = await start();
  backend.situation('documents put off', 'mei');
  const moved = () =>
    backend
      .possessions('mei')
      .movements.filter(({ kind }) => kind === 'deposit' || kind === 'transfer')
      .map(({ from }) => from);
  // Earlier movements are counted first, so that the 30 days are judged by themselves.
  const { length: before } = moved();
  backend.clock.advance('30 days');
  // The one transfer made in that time came from a portfolio. The bank's would show with another
  // source here.
  expect(moved().slice(before)).toEqual(['portfolio:100107']);
  const page = { path: { page: '0', limit: '50' } };
  expect((await app('FETCH_NOTIFICATIONS', undefined, page)).body).toContainEqual(
    expect.objectContaining({
      body: expect.stringMatching(/^We skipped your transfer of SGD 200.00 to World. .* documents/),
    }),
  );
});

test('why a transfer wasn’t made is told in the language in which it is read', async () => {
  const { backend, app } = await start('chloe');
  // The amount is far more than can be taken out of the portfolio, so the transfer is skipped when
  // it falls due the next day.
  await app('STANDING_INSTRUCTIONS', {
    fromPortfolioId: 100_202,
    toPortfolioId: 100_201,
    amount: 900_000,
    currency: 'USD',
    frequency: 'Daily',
  });
  backend.clock.advance('1 day');
  const page = { path: { page: '0', limit: '50' } };
  const texts = [
    ['EN', /^We skipped your transfer of USD 900,000.00 to 備用資金. You can take out up to USD/],
    ['ZH_HK', /^轉賬 USD 900,000.00 至「備用資金」未能進行。你最多可提取 USD/],
  ] as const;
  // The clock stands still between the two readings, so both find the same notice. Its text must
  // therefore be made when it is read, not when the transfer was skipped. The portfolio's name
  // stays as it is in both.
  for (const [language, body] of texts) {
    backend.customer('chloe').language = language;
    expect((await app('FETCH_NOTIFICATIONS', undefined, page)).body).toContainEqual(
      expect.objectContaining({ body: expect.stringMatching(body) }),
    );
  }
});
