import { ProductEnum } from '@/constants/products';
import type { Promo } from '@/store/user/records';
import { type Backend, createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

const apply = async (backend: Backend, id: string, code: string) =>
  (await logIn(backend, id))('ADDPROMO_URL', {}, { path: { code } });

async function stateOf(backend: Backend, id: string) {
  const { body } = await (await logIn(backend, id))('PROMO_HISTORY');
  return body.userPromos[0].userPromoDetails[0].status;
}

async function invitationOf(
  backend: Backend,
  id: string,
  product: ProductEnum = ProductEnum.WEALTH,
) {
  return (await (await logIn(backend, id))('REFERRAL_DETAILS', undefined, { path: { product } }))
    .body;
}

const codeIn = (link: string) =>
  new URLSearchParams(link.split('?')[1]).get('ovra_invite_code') ?? '';

test.each([
  ['who has invested enough', 'mei', 'CREDITED', 'CREDITED'],
  ['who never invests', 'arjun', 'ACTIVE', 'EXPIRED'],
])('the reward of somebody %s', async (_who, id, soon, inTheEnd) => {
  const backend = createBackend();
  await apply(backend, id, 'welcome');
  expect(await stateOf(backend, id)).toBe('UNDER_REVIEW');
  backend.clock.advance('1 minute');
  expect(await stateOf(backend, id)).toBe(soon);
  backend.clock.advance('91 days');
  expect(await stateOf(backend, id)).toBe(inTheEnd);
});

test('a code that was applied long ago is settled like any other', async () => {
  const { body } = await (await logIn(createBackend(), 'victor'))('PROMO_HISTORY');
  const states = (body.userPromos as Promo[]).map(({ code, userPromoDetails }) => [
    code,
    ...(userPromoDetails ?? []).map(({ status }) => status),
  ]);
  // He has invested, and has no brokerage account.
  expect(states).toEqual([
    ['SUMMER', 'CREDITED', 'ACTIVE'],
    ['PARTNER', 'CREDITED'],
    ['NEWYEAR', 'CREDITED', 'EXPIRED'],
    ['WELCOME', 'CREDITED'],
  ]);
});

test('a code whose reward can’t be had in the region is refused', async () => {
  expect((await apply(createBackend(), 'olivia', 'welcome')).status).toBe(400);
});

test.each([
  ['mei', 'You get SGD 50 in your portfolio', 'Open an account'],
  ['chloe', '你的投資組合可獲 HKD', '開立賬戶'],
  ['ava', 'You get AUD 50 in your brokerage account', 'Open an account'],
])('the link that %s sends says what it brings, and leads to the app', async (id, ...texts) => {
  const backend = createBackend({ appAddress: 'https://app.example' });
  const { link, message } = await invitationOf(backend, id);
  const [address = ''] = /http\S+/.exec(message) ?? [];
  const open = async (url: string) => backend.fetch(new Request(url));
  const page = await (await open(address)).text();
  for (const text of [...texts, `https://app.example${link.replace('&', '&amp;')}`])
    expect(page).toContain(text);
  expect((await open(address.replace(/code=\w+/, 'code=NONE'))).status).toBe(404);
});

test.each([
  ['mei', 'nora', 'SGD', 'CORE_BALANCED'],
  ['chloe', 'yuki', 'HKD', 'CORE_BALANCED_HK'],
  // Into her brokerage account.
  ['olivia', 'ava', 'AUD', undefined],
  // He has nothing but such an account.
  ['daniel', 'nora', 'SGD', 'CORE_BALANCED'],
])(
  'the invitation of %s earns a reward once %s has put in enough',
  async (sender, friend, currency, type) => {
    const backend = createBackend();
    const { link, message, referralAmount } = await invitationOf(backend, sender);
    expect(message).toContain(link);
    const code = codeIn(link);
    expect((await apply(backend, sender, code)).status).toBe(400);
    const app = await logIn(backend, friend);
    const portfolioId =
      backend.customer(friend).brokeragePortfolioId ??
      (await app('PORTFOLIO_URL', { type, name: 'First' })).body.id;
    const deposit = { amount: 10_000, currency, transferType: 'WIRE_TRANSFER' };
    await app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId: String(portfolioId) } });
    // The money is still on its way.
    expect((await apply(backend, friend, code)).status).toBe(200);
    expect(await invitationOf(backend, sender)).toMatchObject({ referralEarnings: 0 });
    backend.clock.advance('3 days');
    expect(await invitationOf(backend, sender)).toMatchObject({
      referralCount: 1,
      referralEarnings: referralAmount,
    });
  },
);

test.each([
  ['mei', 'siti', 'Invitations are for new customers who haven’t added money yet.'],
  // All that he has is in his brokerage account.
  ['mei', 'daniel', 'Invitations are for new customers who haven’t added money yet.'],
  ['yuki', 'chloe', '邀請只適用於尚未存入資金的新客戶。'],
  ['ava', 'olivia', 'Invitations are for new customers who haven’t added money yet.'],
])('the invitation of %s is too late for %s, whose money has long come', async (...row) => {
  const [sender, friend, message] = row;
  const backend = createBackend();
  const code = codeIn((await invitationOf(backend, sender)).link);
  expect(await apply(backend, friend, code)).toMatchObject({ status: 400, body: { message } });
});

test('an invitation is too late while the first money waits for documents', async () => {
  const backend = createBackend();
  const code = codeIn((await invitationOf(backend, 'mei')).link);
  backend.situation('documents put off', 'nora');
  const app = await logIn(backend, 'nora');
  const deposit = { amount: 10_000, currency: 'SGD', transferType: 'PAYNOW' };
  await app('CONFIRM_DEPOSIT', deposit, { path: { portfolioId: '100401' } });
  backend.clock.advance('20 days');
  expect((await apply(backend, 'nora', code)).status).toBe(400);
});

test('nobody is rewarded for a second invitation, whoever sends it', async () => {
  const backend = createBackend();
  const { WEALTH, ACTIVE_TRADING } = ProductEnum;
  const codes = [
    codeIn((await invitationOf(backend, 'mei', WEALTH)).link),
    codeIn((await invitationOf(backend, 'mei', ACTIVE_TRADING)).link),
    codeIn((await invitationOf(backend, 'arjun', WEALTH)).link),
  ];
  const answers = [];
  for (const code of codes) answers.push((await apply(backend, 'nora', code)).status);
  expect(answers).toEqual([200, 400, 400]);
  // Other promotions are still open to them.
  expect((await apply(backend, 'nora', 'welcome')).status).toBe(200);
});
