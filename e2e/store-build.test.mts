import assert from 'node:assert/strict';
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import test from 'node:test';

import { exportApp } from '../scripts/export.mjs';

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

/** Phones leave out no more than what no condition reaches, so neither does this export; it is done sooner, too. */
const AS_FOR_PHONES = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '0', EXPO_UNSTABLE_TREE_SHAKING: '0' };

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

void test('a store build holds neither test values nor developer tools', () => {
  // Else this would look for texts that nothing has any more.
  assert.deepEqual(findIn(process.env.WEB_DIR ?? '', TOOLS), TOOLS);

  const folder = mkdtempSync(join(tmpdir(), 'ovra-store-'));
  try {
    exportApp(folder, { EXPO_PUBLIC_STORE_BUILD: 'true', ...PLANTED, ...AS_FOR_PHONES });
    assert.deepEqual(findIn(folder, ['planted', ...TOOLS]), []);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
});
