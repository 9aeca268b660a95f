// Runs the bundles of `npm run build:phones` without a phone: `npm run phones [-- file …]`.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const asked = process.argv.slice(2);
const all = readdirSync('phones').filter((name) => name.endsWith('.test.mts'));
const files = asked.length > 0 ? asked : all.map((name) => join('phones', name));
const options = ['--import', 'tsx', '--test', '--test-reporter=spec'];
const { status } = spawnSync(process.execPath, [...options, ...files], { stdio: 'inherit' });
process.exitCode = status ?? 1;
