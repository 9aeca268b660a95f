import { ProductEnum } from '@/constants/products';
import { type Backend, createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

const apply = async (backend: Backend, id: string, code: string) =>
  (await logIn(backend, id))('ADDPROMO_URL', {}, { path: { code } });

async function stateOf(backend: Backend, id: string) {
  const { body } = await (await logIn(backend, id))('PROMO_HISTORY');
  return body.userPromos[0].userPromoDetails[0].status;
}

async function invitationOf(backend: Backend, id: string) {
  const path = { product: ProductEnum.WEALTH };
  return (await (await logIn(backend, id))('REFERRAL_DETAILS', undefined, { path })).body;
}

test.each([
  ['who has invested enough', 'mei', 'CREDITED', 'CREDITED'],
  ['who never invests', 'arjun', 'ACTIVE', 'EXPIRED'],
  ['without managed portfolios in the region', 'olivia', 'INELIGIBLE', 'INELIGIBLE'],
])('the reward of somebody %s', async (_who, id, soon, inTheEnd) => {
  const backend = createBackend();
  await apply(backend, id, 'welcome');
  expect(await stateOf(backend, id)).toBe('UNDER_REVIEW');
  backend.clock.advance('1 minute');
  expect(await stateOf(backend, id)).toBe(soon);
  backend.clock.advance('91 days');
  expect(await stateOf(backend, id)).toBe(inTheEnd);
});

test('an invitation earns its sender a reward once the friend has invested', async () => {
  const backend = createBackend();
  const { link, message } = await invitationOf(backend, 'mei');
  expect(message).toContain(link);
  const code = new URLSearchParams(link.split('?')[1]).get('ovra_invite_code') ?? '';
  expect((await apply(backend, 'mei', code)).status).toBe(400);
  expect((await apply(backend, 'siti', code)).status).toBe(200);
  expect(await invitationOf(backend, 'mei')).toMatchObject({ referralEarnings: 0 });
  backend.clock.advance('1 minute');
  expect(await invitationOf(backend, 'mei')).toMatchObject({
    referralCount: 1,
    referralEarnings: 50,
  });
});
