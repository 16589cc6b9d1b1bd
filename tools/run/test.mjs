import { spawn } from 'node:child_process';
import { findChromium, readChromium, tryChromium } from './chromium.mjs';
import { tellOfContent } from './content.mjs';
import { beginContent, checkNode, commands, install, root } from './setup.mjs';

/** They need no pictures, run while these are drawn, and speak only when they fail. */
const checks = [
  { name: 'Types', args: [commands.tsc, '--noEmit'], again: 'npm run types' },
  { name: 'Lint', args: [commands.biome, 'check', '--max-diagnostics=50', '.'], again: 'npm run lint' },
  { name: 'Floors', args: ['--import', 'tsx', 'tools/lint/lint.ts'], again: 'npm run lint' },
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
  speaks: true,
};

/** Answers what went wrong, if anything did. Who waits for the content hears of it. */
function run({ name, args, again, speaks = false }, content) {
  const start = Date.now();
  const child = spawn(process.execPath, args, {
    cwd: root,
    stdio: [...Array(3).fill(speaks ? 'inherit' : 'pipe'), ...(content ? ['ipc'] : [])],
  });
  process.on('exit', () => child.kill());
  if (content) tellOfContent(child, content);
  const output = [];
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', (part) => output.push(part));
  // The rest is told in the end, which may be minutes away.
  child.stderr?.on('data', (part) => part.includes('" still waits ') && process.stderr.write(part));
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

/** The browser tests find it ready, or say what is wrong with it. */
async function prepareCode(firstHour) {
  await firstHour;
  const { tsImport } = await import('tsx/esm/api');
  const { buildPlayedCode } = await tsImport('../play/playedPage.ts', import.meta.url);
  await buildPlayedCode();
}

checkNode();
readChromium();
const starter = process.ppid;
install();
// A cancelled run leaves nothing behind. npm's shell ends without a word to those whom it has started.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(1));
setInterval(() => process.ppid === starter || process.exit(1), 1000).unref();
const faults = [];
const content = beginContent();
const ready = Promise.all([prepareCode(content.firstHour).catch(() => {}), content.all]);
const told = ready.catch((error) => faults.push(error.message));
// Whoever looks for Chromium may have to wait until it is installed.
process.env.CHROMIUM = findChromium();
await tryChromium(process.env.CHROMIUM);
faults.push(...(await Promise.all(checks.map((check) => run(check)))).flat());
// In the browser nothing goes right that is wrong already. The last pictures are drawn while it gets ready.
if (faults.length === 0) faults.push(...(await run(game, ready)));
await told;
if (faults.length > 0) {
  console.error(`\n${faults.join('\n')}`);
  process.exitCode = 1;
}
