/*
 * Checks that what was begun before a reset can't be finished after it. Each road goes up to its
 * last step and returns that step as a function. The test resets the backend, lets another
 * newcomer sign up and only then calls the function, which has to end in 400 or 401. The newcomer
 * gives the new world records of its own, which an old token must not reach.
 */
import { CAPTCHA_TOKEN_HEADER } from '@/constants/headers';

import { createBackend } from './index';
import { appOf, logIn, proofOf } from './testing';

type Backend = ReturnType<typeof createBackend>;

const password = 'Abcdef1!';

/**
 * Stops once the code has been sent, so that a road may leave the address unconfirmed. `verify`
 * reads the newest message when it is called, so nothing else may be sent before that. It gives an
 * app with a session.
 */
async function signUp(backend: Backend, name: string) {
  const newcomer = { email: `${name}@mail.example`, password };
  const headers = { [CAPTCHA_TOKEN_HEADER]: 'unseen' };
  const token: string = (await appOf(backend)('SIGNUP', newcomer, { headers })).body.emailToken;
  const verify = async () => {
    const otp = backend.outbox().at(-1)?.code;
    const { body } = await appOf(backend)('VALIDATE_EMAIL', { token, otp });
    return appOf(backend, body.access_token);
  };
  return { token, verify };
}

/**
 * GTC keeps the order open until it is filled or cancelled. The id is what the cancelling needs.
 */
const place = async (app: ReturnType<typeof appOf>) => {
  const order = { ticker: 'AAPL', country: 'US', side: 'BUY', units: 1 };
  const limit = { orderType: 'LIMIT', price: 100, timeInForce: 'GTC' };
  return (await app('PLACE_ORDER', { portfolioId: '700001', ...order, ...limit })).body.id;
};

/** Each goes up to its last step, and answers that one. */
const roads: Record<string, (backend: Backend) => Promise<() => Promise<{ status: number }>>> = {
  'a newcomer’s session': async (backend) => {
    const ann = await (await signUp(backend, 'ann')).verify();
    return () => ann('ACCOUNT_USER_INFO');
  },
  'a newcomer’s address that is corrected': async (backend) => {
    const { token } = await signUp(backend, 'ann');
    return () => appOf(backend)('VERIFY_EMAIL', { token, email: 'ann.lee@mail.example' });
  },
  'a newcomer’s forgotten password': async (backend) => {
    await signUp(backend, 'ann');
    await appOf(backend)('FORGOT_PASSWORD', { email: 'ann@mail.example' });
    const [, token = ''] = /token=(\S+)/.exec(backend.outbox().at(-1)?.text ?? '') ?? [];
    return () =>
      appOf(backend)('/new-password', { password }, { method: 'POST', query: { token } });
  },
  'a session that was ended': async (backend) => {
    const mei = await logIn(backend, 'mei');
    await mei('LOGOUT_URL', {});
    return () => mei('ACCOUNT_USER_INFO');
  },
  'a withdrawal to the bank account that was chosen': async (backend) => {
    // Somebody else comes first, and has a bank account too.
    const [wei, before] = [await logIn(backend, 'wei'), await logIn(backend, 'mei')];
    await wei('BANK_DETAIL');
    const [bank] = (await before('BANK_DETAIL')).body;
    return async () => {
      // Logs in anew, as the old session ended with the reset. The refusal then has to come from
      // the old bank id, and not from the session.
      const mei = await logIn(backend, 'mei');
      const withdrawal = { amount: 100, currency: 'USD', bankId: bank.id };
      return mei('WITHDRAW_FUND', withdrawal, {
        path: { portfolioId: '700001' },
        headers: await proofOf(backend, mei),
      });
    };
  },
  'an order that is cancelled': async (backend) => {
    const orderId = await place(await logIn(backend, 'mei'));
    return async () => {
      const mei = await logIn(backend, 'mei');
      // Gives the new world an order as well. If ids were counted from the start again, the old
      // one could hit this order.
      await place(mei);
      return mei('CANCEL_ORDER', undefined, { path: { portfolioId: '700001', orderId } });
    };
  },
};

test.each(Object.entries(roads))('%s doesn’t go on in another world', async (_name, begin) => {
  const backend = createBackend();
  const finish = await begin(backend);
  backend.reset();
  await signUp(backend, 'bob');
  const { status } = await finish();
  expect([400, 401]).toContain(status);
});
