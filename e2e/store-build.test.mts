import assert from 'node:assert/strict';
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import test, { after } from 'node:test';

import { exportApp } from '../scripts/export.mjs';
import { button, logIn, startApp } from './app.mts';

/** Settings that only test builds may hold. */
const PLANTED = {
  EXPO_PUBLIC_SHOW_NETWORK_CALLS: 'true',
  EXPO_PUBLIC_UAT_PASSWORD: 'planted-password',
  EXPO_PUBLIC_UAT_OTP: 'planted-code',
  EXPO_PUBLIC_UAT_TOKEN: 'planted-token',
  EXPO_PUBLIC_SG_UAT_ACCOUNTS: 'planted@sg.example',
  EXPO_PUBLIC_HK_UAT_ACCOUNTS: 'planted@hk.example',
  EXPO_PUBLIC_AU_UAT_ACCOUNTS: 'planted@au.example',
};

/** A text of each developer tool. */
const TOOLS = [
  'Developer menu',
  'Change environment',
  'Change UAT token',
  'A/B testing',
  'UAT LOGIN',
  'UAT Login',
  'Network Logger',
  'Sent codes',
  'dev_deeplink_input',
  'Validate mobile otp',
  'Risk Prefernect',
  'Component catalogue',
];

/** The local backend stands in for production. */
const SERVICES = { EXPO_PUBLIC_SERVICES_URL: '/{{service}}' };

/** What a customer's browser may load before the welcome screen, in KB as they come over the line. */
const START_BUDGET = 680;
/** The scripts among what it loads until the home asks for its data. */
const HOME_BUDGET = 905;

/** Those of the texts that the files of an export hold. */
function findIn(folder: string, texts: string[]) {
  const found = new Set<string>();
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile()) continue;
    const content = readFileSync(join(entry.parentPath, entry.name), 'latin1');
    for (const text of texts) if (content.includes(text)) found.add(text);
  }
  return texts.filter((text) => found.has(text));
}

const folder = mkdtempSync(join(tmpdir(), 'ovra-store-'));
after(() => rmSync(folder, { recursive: true, force: true }));

void test('a store build holds neither test values nor developer tools', () => {
  // Else this would look for texts that nothing has any more.
  assert.deepEqual(findIn(process.env.WEB_DIR ?? '', TOOLS), TOOLS);

  exportApp(folder, { EXPO_PUBLIC_STORE_BUILD: 'true', ...PLANTED, ...SERVICES });
  assert.deepEqual(findIn(folder, ['planted', ...TOOLS]), []);
});

void test('a store build loads little before the welcome screen, and before the home', async () => {
  process.env.WEB_DIR = folder;
  const app = await startApp();
  const { page, close } = await app.open();
  await button(page, /^log in$/i).waitFor();
  const welcomed = await page.evaluate(() => performance.now());
  await logIn(page, 'mei');
  await page.getByText('Dividends received').waitFor();
  const loaded = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[]).map(
      ({ name, startTime, encodedBodySize }) => ({ name, startTime, size: encodedBodySize / 1024 }),
    ),
  );
  const asked = loaded.find(({ name }) => name.endsWith('/backend/home'))?.startTime;
  assert.ok(asked);
  const weigh = (files: typeof loaded) =>
    Math.round(files.reduce((sum, { size }) => sum + size, 0));
  const start = weigh(loaded.filter(({ startTime }) => startTime < welcomed));
  const home = weigh(
    loaded.filter(({ name, startTime }) => name.endsWith('.js') && startTime < asked),
  );
  console.log(`${start} KB before the welcome screen, ${home} KB of scripts before the home`);
  assert.ok(start <= START_BUDGET);
  assert.ok(home <= HOME_BUDGET);
  await close();
});
