import assert from 'node:assert/strict';
import { after } from 'node:test';

import { freePort, startBackend } from '../scripts/backend.mjs';
import { type Options, startPhone } from './phone.mts';

export type Phone = ReturnType<typeof startPhone>;

/** Changes the backend's world, as its `/control` addresses do. */
type Control = (path: string, body: object) => Promise<void>;

/**
 * Phones over a local backend of their own. `run` gets one that shows the app's first page. Whatever is wrong on it by
 * the end fails the test.
 */
export async function startPhones() {
  const port = await freePort(20_000 + Math.floor(Math.random() * 20_000));
  const { url, child } = await startBackend({ port });
  after(() => child.kill());
  const control: Control = async (path, body) => {
    const headers = { 'content-type': 'application/json' };
    const options = { method: 'POST', headers, body: JSON.stringify(body) };
    const answer = await fetch(`${url}/control/${path}`, options);
    assert.ok(answer.ok, await answer.text());
  };

  return async (
    options: Omit<Options, 'backend'>,
    run: (phone: Phone, control: Control) => Promise<void>,
  ) => {
    const phone = startPhone({ ...options, backend: url });
    try {
      await run(phone, control);
      await phone.rest();
    } finally {
      phone.end();
      // First of all, since it says why something else may have been waited for in vain.
      assert.deepEqual(takeFaults(phone), []);
    }
  };
}

/** On the welcome screen */
export async function chooseRegion(phone: Phone, region: string, language?: string) {
  await phone.press(/^Change region/);
  await phone.press(region);
  if (language) await phone.press(language);
  await phone.press(/^(Save|儲存)$/i);
  await phone.rest();
}

/** From the welcome screen to a text of the home */
export async function logIn(phone: Phone, id: string, home: string | RegExp) {
  const button = /^(Log in|登入)$/;
  await phone.press(button);
  await phone.type('login_email', `${id}@demo.example`);
  await phone.type('login_password', 'Ovra-demo-26');
  await phone.press(button);
  await phone.until(home);
  await phone.rest();
}

/** What is wrong on the phone, or what the app has reported itself, since this was asked last */
export function takeFaults({ faults, module }: Phone) {
  const found: unknown[] = [...faults];
  faults.clear();
  if (found.length > 0) return found;
  type Reporter = typeof import('@/platform/crashReporter');
  const { records } = module<Reporter>('src/platform/crashReporter.ts').crashReporter;
  return Array.from(records.splice(0)).filter(({ level }) => level === 'error');
}
