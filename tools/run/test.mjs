import { findChromium } from './chromium.mjs';
import { bin, checkNode, install, makeContent, run } from './setup.mjs';

checkNode();
install();
makeContent();

const steps = [
  ['Types', () => run(bin('tsc'), ['--noEmit'])],
  ['Lint', () => run(bin('biome'), ['check', '--max-diagnostics=50', '.'])],
  ['Floors', () => run(bin('tsx'), ['tools/lint/lint.ts'])],
  ['Unit tests', () => run(bin('vitest'), ['run', '--project', 'unit'])],
  [
    'Browser tests',
    () =>
      run(bin('vitest'), ['run', '--project', 'browser'], {
        env: { ...process.env, CHROMIUM: findChromium() },
      }),
  ],
];

for (const [name, step] of steps) {
  console.log(`\n== ${name}`);
  if (step() !== 0) {
    console.error(`\n${name} failed.`);
    process.exit(1);
  }
}
