import '../../platform/backend/endWithNpm.mjs';
import { spawn } from 'node:child_process';
import { findChromium, readChromium, tryChromium } from './chromium.mjs';
import { beginContent, checkSystem, commands, install, root } from './setup.mjs';

/** These checks need no pictures and run while they are drawn. Their output is only shown if they fail. */
const checks = [
  { name: 'Types', args: [commands.tsc, '--noEmit'], again: 'npm run types' },
  { name: 'Lint', args: [commands.biome, 'check', '--max-diagnostics=50', '.'], again: 'npm run lint' },
  { name: 'Layers', args: ['--import', 'tsx', 'tools/lint/lint.ts'], again: 'npm run lint' },
  {
    name: 'Unit tests',
    args: [commands.vitest, 'run', '--project=unit*', '--silent=passed-only'],
    again: 'npm run unit -- <file>',
  },
];
const game = {
  name: 'Whole game',
  args: [commands.vitest, 'run', '--project=browser', '--project=soak'],
  again: 'npm run browser -- <file>',
  showsOutput: true,
};

/** Runs a check and returns its errors. With `showsOutput`, everything that it prints appears at once. */
function run({ name, args, again, showsOutput = false }) {
  const start = Date.now();
  const child = spawn(process.execPath, args, { cwd: root, stdio: showsOutput ? 'inherit' : 'pipe' });
  process.on('exit', () => child.kill());
  const output = [];
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', (part) => output.push(part));
  // All other output is printed at the end, which may be minutes away.
  child.stderr?.on('data', (part) => part.includes('" is still waiting ') && process.stderr.write(part));
  return new Promise((resolve) => {
    const end = (isGood) => {
      console.log(`${isGood ? '✓' : '✗'} ${name}, ${Math.round((Date.now() - start) / 1000)} s`);
      resolve(isGood ? [] : [`${Buffer.concat(output)}\n✗ ${name} failed. To run it again: ${again}`]);
    };
    child.on('error', (error) => {
      output.push(Buffer.from(String(error)));
      end(false);
    });
    child.on('close', (code) => end(code === 0));
  });
}

/**
 * Builds the code before the browser tests need it, once there are pictures for the first hour of the game.
 * If this fails, the tests report the error themselves.
 */
async function prepareCode(firstHour) {
  await firstHour;
  const { tsImport } = await import('tsx/esm/api');
  const { buildPlayedCode } = await tsImport('../play/playedPage.ts', import.meta.url);
  await buildPlayedCode();
}

checkSystem();
readChromium();
await install();
// Signals alone cause no "exit", on which `run` ends the checks.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(1));
const faults = [];
const content = beginContent();
const prepared = Promise.all([prepareCode(content.firstHour).catch(() => {}), content.all]).catch((error) =>
  faults.push(error.message),
);
// Child processes that look for Chromium use this one instead of installing it again.
process.env.CHROMIUM = findChromium();
await tryChromium(process.env.CHROMIUM);
faults.push(...(await Promise.all(checks.map(run))).flat());
await prepared;
// After a failed check the browser tests would fail, too.
if (faults.length === 0) faults.push(...(await run(game)));
if (faults.length > 0) {
  console.error(`\n${faults.join('\n')}`);
  process.exitCode = 1;
}
