// Bundles the app for Android and iOS into dist-phones/, for `npm run phones`, and tries out the native projects.
import { spawnSync } from 'node:child_process';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { require as load } from 'tsx/cjs/api';

import { checkNativeProjects } from './native-projects.mjs';

const FOLDER = 'dist-phones';
const EXPORT = 'export --platform android --platform ios --no-bytecode --no-minify --output-dir';
const COMPILERS = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** @param {string} command @param {string[]} options */
function run(command, options) {
  const { EXPO_PUBLIC_API_URL: _, ...environment } = process.env;
  const env = { ...environment, MODULE_NUMBERS: join(FOLDER, 'modules.json') };
  const { status } = spawnSync(command, options, { env, stdio: 'inherit' });
  if (status !== 0) throw new Error(`${command} failed`);
}

run(process.execPath, ['node_modules/expo/bin/cli', ...EXPORT.split(' '), FOLDER]);

// A build compiles them for the phones' engine, which may not read all that Node does.
const compiler = join('node_modules/hermes-compiler/hermesc', COMPILERS[process.platform]);
const compiled = join(FOLDER, 'compiled.hbc');
const { fileMetadata } = JSON.parse(readFileSync(join(FOLDER, 'metadata.json'), 'utf8'));
for (const { bundle } of Object.values(fileMetadata))
  run(compiler, ['-w', '-O0', '-emit-binary', '-out', compiled, join(FOLDER, bundle)]);
rmSync(compiled);

const { siteAssociation } = load('../src/constants/appLinks.ts', import.meta.url);
writeFileSync(join(FOLDER, 'apple-app-site-association'), JSON.stringify(siteAssociation, null, 2));

checkNativeProjects();
