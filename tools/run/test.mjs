import { spawn } from 'node:child_process';
import { findChromium } from './chromium.mjs';
import { bin, checkNode, install, makeContent, root } from './setup.mjs';

/** Quick ones: they run side by side, and speak only when they fail. */
const checks = [
  { name: 'Types', tool: 'tsc', args: ['--noEmit'], again: 'npm run types' },
  { name: 'Lint', tool: 'biome', args: ['check', '--max-diagnostics=50', '.'], again: 'npm run lint' },
  { name: 'Floors', tool: 'tsx', args: ['tools/lint/lint.ts'], again: 'npm run lint' },
  {
    name: 'Unit tests',
    tool: 'vitest',
    args: ['run', '--project', 'unit', '--project', 'unit-alone', '--silent=passed-only'],
    again: 'npm run unit -- <file>',
  },
];
const browser = {
  name: 'Browser tests',
  tool: 'vitest',
  args: ['run', '--project', 'browser'],
  again: 'npm run browser -- <file>',
  speaks: true,
};

/** Answers what went wrong, if anything did. */
function run({ name, tool, args, again, speaks = false }) {
  const start = Date.now();
  const env = { ...process.env, CHROMIUM: findChromium() };
  const child = spawn(bin(tool), args, { cwd: root, env, stdio: speaks ? 'inherit' : 'pipe' });
  const output = [];
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', (part) => output.push(part));
  return new Promise((resolve) => {
    const end = (isGood) => {
      console.log(`${isGood ? '✓' : '✗'} ${name}, ${Math.round((Date.now() - start) / 1000)} s`);
      resolve(isGood ? [] : [`${Buffer.concat(output)}\n✗ ${name} failed. Once more: ${again}`]);
    };
    child.on('error', (error) => {
      output.push(Buffer.from(String(error)));
      end(false);
    });
    child.on('close', (code) => end(code === 0));
  });
}

checkNode();
install();
makeContent();
const faults = (await Promise.all(checks.map(run))).flat();
// In the browser nothing goes right that is wrong already.
if (faults.length === 0) faults.push(...(await run(browser)));
if (faults.length > 0) {
  console.error(`\n${faults.join('\n')}`);
  process.exitCode = 1;
}
