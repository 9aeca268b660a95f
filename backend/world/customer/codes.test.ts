import { defaults } from '@backend/settings';
import { createWorld, type World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';

import { sendCode, takeCode } from './codes';
import { type Customer, findCustomer } from './customers';
import { outbox } from './outbox';

const demoCode = defaults.code;

/** The code of the refusal and the seconds to wait, or "done". */
function outcome(act: () => void) {
  try {
    act();
    return 'done';
  } catch (error) {
    if (error instanceof Refusal) return [error.code, error.details?.waitTime];
    throw error;
  }
}

function start() {
  const world: World = createWorld(defaults);
  const customer = findCustomer(world, 'wei') as Customer;
  return {
    world,
    sent: () => outbox(world).at(-1)?.code ?? '',
    send: () => outcome(() => sendCode(world, customer, 'login', 'SMS')),
    check: (code: string) => outcome(() => takeCode(world, customer, 'login', code)),
  };
}

test('a code is good once and for five minutes', () => {
  const { world, sent, send, check } = start();
  expect(check(demoCode)).toEqual([61004, undefined]);
  expect(send()).toBe('done');
  expect(check(sent())).toBe('done');
  expect(check(sent())).toEqual([61004, undefined]);

  expect(send()).toBe('done');
  world.clock.advance('5 minutes');
  expect(check(sent())).toBe('done');

  send();
  world.clock.advance('301 seconds');
  expect(check(sent())).toEqual([61004, undefined]);
  expect(check(demoCode)).toEqual([61004, undefined]);
});

test('the next code has to wait, and five in ten minutes are enough', () => {
  const { world, send, check } = start();
  send();
  world.clock.advance('10 seconds');
  expect(send()).toEqual([61003, 20]);
  for (let codes = 2; codes <= 5; codes += 1) {
    world.clock.advance('30 seconds');
    expect(send()).toBe('done');
  }
  world.clock.advance('30 seconds');
  expect(send()).toEqual([61002, 60]);
  expect(check(demoCode)).toEqual([61002, 60]);
  world.clock.advance('60 seconds');
  expect(send()).toBe('done');
});

test('three wrong tries end a code, and block for a minute', () => {
  const { world, sent, send, check } = start();
  send();
  const wrong = sent() === '0000' ? '1111' : '0000';
  expect(check(wrong)).toEqual([61001, undefined]);
  expect(check(wrong)).toEqual([61001, undefined]);
  expect(check(wrong)).toEqual([61002, 60]);
  world.clock.advance('59 seconds');
  expect(check(sent())).toEqual([61002, 1]);
  world.clock.advance('1 second');
  expect(check(sent())).toEqual([61004, undefined]);
  expect(send()).toBe('done');
  expect(check(sent())).toBe('done');
});

test('ten wrong codes a day are enough, whatever comes between them', () => {
  const { world, sent, send, check } = start();
  const wrong = () => check(sent() === '0000' ? '1111' : '0000');
  for (let codes = 1; codes <= 4; codes += 1) {
    send();
    expect([wrong(), wrong()]).toEqual([
      [61001, undefined],
      [61001, undefined],
    ]);
    // The customer's own login.
    expect(check(sent())).toBe('done');
    world.clock.advance('1 hour');
  }
  send();
  wrong();
  expect(wrong()).toEqual([61002, 24 * 60 * 60]);
  world.clock.advance('23 hours');
  expect(send()).toEqual([61002, 60 * 60]);
  world.clock.advance('1 hour');
  send();
  expect(wrong()).toEqual([61001, undefined]);
  expect(check(sent())).toBe('done');
});

test('the code for one address says nothing about that for another', () => {
  const { world } = start();
  const customer = findCustomer(world, 'wei') as Customer;
  for (const to of ['own@mail.example', 'other@mail.example'])
    sendCode(world, customer, 'new email', 'EMAIL', to);
  const [own, other] = outbox(world).slice(-2);
  expect(own?.code).not.toBe(other?.code);
});
