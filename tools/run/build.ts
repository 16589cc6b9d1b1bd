import { cpSync, existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { build, type InlineConfig, mergeConfig, type Rolldown } from 'vite';
import { fingerprint, HALF, writeWhole } from '../art/files';
import { filesBelow } from './filesBelow';
import { learnNeeds, prepareNeeds } from './learnNeeds';
import { clearOldFiles } from './oldFiles';

const TEXT = /\.(js|css|html|json|svg|webmanifest)$/;
const packBrotli = promisify(brotliCompress);
const packGzip = promisify(gzip);
/** The highest takes twice as long for two per cent. */
const options = { params: { [constants.BROTLI_PARAM_QUALITY]: 10 } };
/** The compressed copies by their endings. Over plain http browsers only take the second. */
const copies: Record<string, (text: Buffer) => Promise<Buffer>> = {
  br: (text) => packBrotli(text, options),
  gz: (text) => packGzip(text, { level: constants.Z_BEST_COMPRESSION }),
};

/** Changes with all code that the page is built from. */
function sourceOf(): string {
  const folders = ['assets', 'modules', 'platform', 'scripts', 'tests/browser/pages', 'tools/play'];
  const tools = ['build', 'bundleForNode', 'learnNeeds', 'tryPrefabs'].map((name) => `tools/run/${name}.ts`);
  const files = ['index.html', 'package-lock.json', 'vite.config.ts', ...tools];
  return fingerprint(folders, files);
}

/** The small pictures beside the bundles stand in the page itself. */
const firstSight = (): string[] =>
  readdirSync('public/art')
    .filter((name) => name.endsWith('.webp'))
    .map((name) => join('public/art', name));

/** Changes with how it is built, too. */
function codeOf(config: InlineConfig): string {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('VITE_'));
  const pictures = fingerprint([], firstSight());
  return sourceOf() + JSON.stringify([config, settings.sort(), pictures]);
}

/** Changes with the pictures and sounds, also when one of them is lost or comes back. */
const artOf = (): string =>
  `${fingerprint([], ['public/art/stamp'].filter(existsSync))} ${filesBelow('public/art').length}`;

const writtenAt = (file: string): number => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
/** Without this compressed copy, or changed since. */
const isNew = (file: string, ending: string): boolean => writtenAt(`${file}.${ending}`) < writtenAt(file);

const stampFileOf = (outDir: string) => `${outDir}.stamp`;
/** Beside the page, as nobody else needs it. */
const needsFolderOf = (outDir: string) => `${outDir}.needs`;

/** Of the code, or of the pictures and sounds. */
const clearOld = (outDir: string, part: 'assets' | 'art', named: readonly string[]): void =>
  clearOldFiles(join(outDir, part), new Set(named), join(`${outDir}.old`, `${part}.json`));

const stampOf = (outDir: string): string => {
  const file = stampFileOf(outDir);
  const isWhole = [join(outDir, 'index.html'), needsFolderOf(outDir), file].every(existsSync);
  return isWhole ? readFileSync(file, 'utf8') : '';
};

/**
 * Builds the page into a folder, with compressed copies beside each text, unless that is what lies there already.
 * What older versions need stays for a while, but for `emptyOutDir`. The backend is where the page is.
 */
export async function buildPage(outDir = 'dist', config: InlineConfig = {}): Promise<void> {
  await buildCode(outDir, config);
  const [code, art] = stampOf(outDir).split('\n');
  if (art === artOf()) return;
  writeFileSync(stampFileOf(outDir), code!);
  if (config.build?.emptyOutDir) rmSync(join(outDir, 'art'), { recursive: true, force: true });
  await addPublic(outDir);
}

/** The same without pictures and sounds, but for those of the first sight. */
export async function buildCode(outDir: string, config: InlineConfig): Promise<void> {
  process.env.VITE_BACKEND_URL ??= '/api/v1/';
  process.env.VITE_CHAMPIONSHIP_URL ??= '/api/championship';
  // Of the time when the build begins: what is written meanwhile may not be in it.
  const code = codeOf(config);
  if (stampOf(outDir).split('\n')[0] === code) return;
  rmSync(stampFileOf(outDir), { force: true });
  // Players are shown no diary of what the game does and reports.
  const treeshake = { manualPureFunctions: ['console.log', 'console.debug', 'console.info'] };
  const own: InlineConfig = {
    logLevel: 'warn',
    build: { outDir, emptyOutDir: false, copyPublicDir: false, rolldownOptions: { treeshake } },
  };
  // The server says which scripts of the page may run, and an older copy has others.
  for (const ending of ['br', 'gz']) rmSync(join(outDir, `index.html.${ending}`), { force: true });
  const [built] = await Promise.all([build(mergeConfig(own, config)), prepareNeeds(needsFolderOf(outDir))]);
  const { output } = built as Rolldown.RolldownOutput;
  clearOld(
    outDir,
    'assets',
    output.map(({ fileName }) => basename(fileName)),
  );
  await compressTexts(outDir);
  writeFileSync(stampFileOf(outDir), code);
}

/** Those that are new. */
async function compressTexts(outDir: string): Promise<void> {
  const texts = filesBelow(outDir)
    .filter((name) => TEXT.test(name))
    .map((name) => join(outDir, name));
  const packing = Object.entries(copies).flatMap(([ending, pack]) =>
    texts
      .filter((file) => isNew(file, ending))
      .map(async (file) => writeWhole(`${file}.${ending}`, await pack(readFileSync(file)))),
  );
  await Promise.all(packing);
}

/** Brings the pictures and sounds that are there by now, also into a page that is being played. */
export async function addPublic(outDir = 'dist'): Promise<void> {
  const art = artOf();
  const [code] = readFileSync(stampFileOf(outDir), 'utf8').split('\n');
  // Somebody may have written on since the page was built. Then the game finds out by itself what it needs.
  const needs = code!.startsWith(sourceOf()) ? await learnNeeds(needsFolderOf(outDir)) : {};
  cpSync('public', outDir, { recursive: true, filter: (file) => !HALF.test(file) });
  clearOld(outDir, 'art', filesBelow('public/art'));
  for (const bundle in needs) {
    const index = join(outDir, 'art', bundle, 'index.json');
    if (!existsSync(index)) continue;
    const own = JSON.parse(readFileSync(index, 'utf8'));
    writeWhole(index, JSON.stringify({ ...own, needs: needs[bundle] }));
  }
  await compressTexts(outDir);
  writeFileSync(stampFileOf(outDir), `${code}\n${art}`);
}
