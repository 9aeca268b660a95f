// The React compiler passes over what it can't follow, and says nothing: such a component draws again whenever its
// parent does. This fails for those of the kit, or of the folders named: node scripts/compiled.mjs src/home
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { transformSync } from '@babel/core';

const KIT = ['src/ui', 'src/forms-charts'];
/** A function may stay out on purpose, with its reason beside this. */
const OPT_OUT = "'use no memo'";
const SKIPS = ['CompileError', 'PipelineError'];

const named = process.argv.slice(2);
const files = (named.length > 0 ? named : KIT)
  .flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((name) => join(folder, name)),
  )
  .filter((file) => /(?<!\.test|\.d)\.tsx?$/.test(file));

const skipped = new Set();
for (const filename of files) {
  const source = readFileSync(filename, 'utf8');
  const logEvent = (_, { kind, fnLoc, detail, data }) => {
    if (!SKIPS.includes(kind)) return;
    if (fnLoc && source.slice(fnLoc.start.index, fnLoc.end.index).includes(OPT_OUT)) return;
    const { line } = detail?.primaryLocation()?.start ?? fnLoc?.start ?? { line: 1 };
    skipped.add(`${filename}:${line} ${detail?.reason ?? data}`);
  };
  transformSync(source, {
    filename,
    configFile: false,
    code: false,
    parserOpts: { plugins: filename.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['babel-plugin-react-compiler', { target: '19', logger: { logEvent } }]],
  });
}

if (skipped.size > 0) {
  console.error(['The React compiler skips a component or hook here:', ...skipped].join('\n  '));
  process.exitCode = 1;
}
