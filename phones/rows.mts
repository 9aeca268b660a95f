import { readFileSync } from 'node:fs';
import { compileFunction } from 'node:vm';

import { transformSync } from 'esbuild';

import type { Phone } from './app.mts';

/** The table of every route with fitting parameters. What it imports comes from the running app. */
export function readRows({ module }: Phone) {
  const source = readFileSync('src/testing/routes/rows.ts', 'utf8');
  const { code } = transformSync(source, { loader: 'ts', format: 'cjs' });
  const rows = { exports: {} as typeof import('@/testing/routes/rows') };
  const load = (name: string) => module(`${name.replace('@', 'src')}.ts`);
  compileFunction(code, ['require', 'module'])(load, rows);
  return rows.exports;
}
