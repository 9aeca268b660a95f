// What several areas share comes from the bundler as one large file. This makes one for each stage of a customer's
// way out of it, so that the home doesn't wait for what only later areas need.
import { createHash } from 'node:crypto';
import { appendFileSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Each stage has what its areas share with any other and no stage before it has. The last one has the rest. */
const STAGES = [
  ['src/app/links/area.ts'],
  ['src/auth/welcome/FrameAnimations.tsx'],
  [
    'src/auth/area.ts',
    'src/app/startup/product/area.ts',
    'src/app/root/dashboard/area.ts',
    'src/home/combined/CommonHomeScreen.tsx',
  ],
  ['src/home/hong-kong/CommonHomeContainerHK.tsx'],
  ['src/home/area.ts'],
  ['src/trade/area.ts'],
  ['src/wealth/area.ts', 'src/wealth/dashboard/area.ts'],
];

/** The welcome screen waits for its texts: they bring what they share with others along, and wait for no other file. */
const TEXTS = /^src\/localisation\/tables\/[^/]+\/index\.ts$/;

const FOLDER = '_expo/static/js/web';

/**
 * A bundle is a row of definitions, `__d(function, number, needs);`, in any order. `needs` has the numbers of what the
 * module imports, and in `paths` the files of those that it loads with import().
 */
const DEFINITION = /^__d\([^]*,(\d+),(\[[\d,null]*\]|\{[^\n]*\})\);\s*(?:__r\(\d+\);\s*)*$/;

const DEFINITIONS = /\n(?=__d\(function)/;

function readModules(folder) {
  const modules = new Map();
  for (const file of readdirSync(folder))
    for (const code of readFileSync(join(folder, file), 'utf8').split(DEFINITIONS)) {
      const [, number, needs] = DEFINITION.exec(code) ?? [];
      if (!number) {
        if (code.startsWith('__d(')) throw new Error(`${file} has a definition of another form`);
        continue;
      }
      const { paths = {}, ...imports } = JSON.parse(needs);
      const imported = Object.values(imports).filter((other) => !(other in paths));
      modules.set(Number(number), { file, code, imported });
    }
  return modules;
}

/** The modules themselves and all that they import. */
function withImports(modules, numbers) {
  const found = new Set(numbers);
  for (const number of found)
    for (const other of modules.get(number)?.imported ?? []) found.add(other);
  return found;
}

/**
 * Answers the paths of the shared files, and for each file of the app which of them it needs.
 * @param {string} exported
 * @param {Record<string, number>} numbers Of the modules, by path
 */
export function divideShared(exported, numbers) {
  const folder = join(exported, FOLDER);
  const modules = readModules(folder);
  const isShared = (number) => modules.get(number)?.file.startsWith('__common');

  const stageOf = new Map();
  const numberOf = (path) => {
    if (!(path in numbers)) throw new Error(`A stage names ${path}, which the app doesn't have`);
    return numbers[path];
  };
  const stages = [...STAGES.map((areas) => areas.map(numberOf)), modules.keys()];
  for (const [stage, first] of stages.entries())
    for (const number of withImports(modules, first))
      if (isShared(number) && !stageOf.has(number)) stageOf.set(number, stage);

  const texts = new Set(
    Object.keys(numbers).flatMap((path) => (TEXTS.test(path) ? numbers[path] : [])),
  );
  const needs = {};
  for (const file of readdirSync(folder)) {
    const members = [...modules.keys()].filter((number) => modules.get(number).file === file);
    if (members.some(isShared)) continue;
    const shared = [...withImports(modules, members)].filter(isShared);
    if (members.includes(0) && shared.length > 0) {
      const names = Object.keys(numbers).filter((path) => shared.includes(numbers[path]));
      throw new Error(
        `The start loads these with import(), and others import them:\n${names.join('\n')}`,
      );
    }
    if (members.some((number) => texts.has(number))) {
      appendFileSync(
        join(folder, file),
        shared.map((number) => `\n${modules.get(number).code}`).join(''),
      );
      continue;
    }
    needs[`/${FOLDER}/${file}`] = [...new Set(shared.map((number) => stageOf.get(number)))];
  }

  const files = stages.map((_, stage) => {
    const code = [...stageOf]
      .filter(([, its]) => its === stage)
      .map(([number]) => modules.get(number).code)
      .join('\n');
    const name = `shared-${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(join(folder, name), code);
    return `/${FOLDER}/${name}`;
  });
  for (const file of readdirSync(folder))
    if (file.startsWith('__common')) rmSync(join(folder, file));
  return { files, needs };
}

/**
 * A function in brackets is compiled when the file is read, which browsers do while they still load it. Without them
 * the app stands still for it later: nearly every module runs as soon as its file is there.
 * @param {string} exported
 */
export function compileEarly(exported) {
  const folder = join(exported, FOLDER);
  for (const name of readdirSync(folder)) {
    const file = join(folder, name);
    const code = readFileSync(file, 'utf8')
      .split(DEFINITIONS)
      .map((definition) => {
        const [, number, needs] = DEFINITION.exec(definition) ?? [];
        if (!number) return definition;
        const end = definition.lastIndexOf(`,${number},${needs});`);
        return `__d((${definition.slice('__d('.length, end)})${definition.slice(end)}`;
      });
    writeFileSync(file, code.join('\n'));
  }
}
