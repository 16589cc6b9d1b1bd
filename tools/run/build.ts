import { cpSync, existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { build, type InlineConfig, mergeConfig, type Rolldown } from 'vite';
import { fingerprint, PARTIAL_FILE, writeAtomically } from '#tools/art/files';
import { filesBelow } from './filesBelow';
import { learnNeeds, prepareNeeds } from './learnNeeds';
import { clearOldFiles } from './oldFiles';

const TEXT = /\.(js|css|html|json|svg|webmanifest)$/;
const packBrotli = promisify(brotliCompress);
const packGzip = promisify(gzip);
/** The highest quality takes twice as long and saves only two per cent. */
const options = { params: { [constants.BROTLI_PARAM_QUALITY]: 10 } };
/** Makes compressed copies, by their file extension. Over plain http, browsers accept only the second. */
const copies: Record<string, (text: Buffer) => Promise<Buffer>> = {
  br: (text) => packBrotli(text, options),
  gz: (text) => packGzip(text, { level: constants.Z_BEST_COMPRESSION }),
};

/** Returns a fingerprint of all code that the page is built from. */
function hashSource(): string {
  const folders = ['assets', 'modules', 'platform', 'scripts', 'tests/browser/pages', 'tools/play'];
  const tools = ['build', 'bundleForNode', 'learnNeeds', 'tryPrefabs'].map((name) => `tools/run/${name}.ts`);
  const files = ['index.html', 'package-lock.json', 'vite.config.ts', ...tools];
  return fingerprint(folders, files);
}

/** The small pictures beside the bundles, which are part of the page itself. */
const firstSight = (): string[] =>
  readdirSync('public/art')
    .filter((name) => name.endsWith('.webp'))
    .map((name) => join('public/art', name));

/** Returns a fingerprint of the code and of the settings for its build. */
function hashCode(config: InlineConfig): string {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('VITE_'));
  const pictures = fingerprint([], firstSight());
  return hashSource() + JSON.stringify([config, settings.sort(), pictures]);
}

/** A fingerprint of `public`, which also changes when a picture or sound is lost or comes back. */
function hashPublic(): string {
  const all = filesBelow('public');
  // The stamp stands for all pictures and sounds.
  const read = all.filter((name) => !name.startsWith('art/') || name === 'art/stamp');
  const files = read.map((name) => join('public', name));
  return `${fingerprint([], files)} ${all.length}`;
}

const writtenAt = (file: string): number => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
/** Returns whether a file has no such compressed copy, or has changed since. */
const isNew = (file: string, ending: string): boolean => writtenAt(`${file}.${ending}`) < writtenAt(file);

const stampFileOf = (outDir: string) => `${outDir}.stamp`;
/** The code that finds out what the prefabs need. It lies beside the page, as only the build runs it. */
const needsFolderOf = (outDir: string) => `${outDir}.needs`;

/** Removes old code, or old pictures and sounds: files that aren't `named` by the new version. */
const clearOld = (outDir: string, part: 'assets' | 'art', named: readonly string[]): void =>
  clearOldFiles(join(outDir, part), new Set(named), join(`${outDir}.old`, `${part}.json`));

/** Returns the fingerprints of the built code and of `public`, a line each, or "" if the page isn't complete. */
const stampOf = (outDir: string): string => {
  const file = stampFileOf(outDir);
  const isWhole = [join(outDir, 'index.html'), needsFolderOf(outDir), file].every(existsSync);
  return isWhole ? readFileSync(file, 'utf8') : '';
};

/**
 * Builds the page into a folder, with compressed copies beside each text file, unless it is there already.
 * Files of older versions are kept for a while, except with `emptyOutDir`. By default, the page expects its
 * backend at its own address.
 */
export async function buildPage(outDir = 'dist', config: InlineConfig = {}): Promise<void> {
  await buildCode(outDir, config);
  const [code, files] = stampOf(outDir).split('\n');
  if (files === hashPublic()) return;
  // Removes the fingerprint of `public`, as its copy is incomplete until `addPublic` ends.
  writeFileSync(stampFileOf(outDir), code!);
  if (config.build?.emptyOutDir) rmSync(join(outDir, 'art'), { recursive: true, force: true });
  await addPublic(outDir);
}

/** Builds the page without pictures and sounds, except for the small pictures of `firstSight`. */
export async function buildCode(outDir: string, config: InlineConfig): Promise<void> {
  process.env.VITE_BACKEND_URL ??= '/api/v1/';
  process.env.VITE_CHAMPIONSHIP_URL ??= '/api/championship';
  // Taken before the build, as it may miss what is written meanwhile.
  const code = hashCode(config);
  if (stampOf(outDir).split('\n')[0] === code) return;
  rmSync(stampFileOf(outDir), { force: true });
  // The game's own log is left out for players.
  const treeshake = { manualPureFunctions: ['console.log', 'console.debug', 'console.info'] };
  const own: InlineConfig = {
    logLevel: 'warn',
    build: { outDir, emptyOutDir: false, copyPublicDir: false, rolldownOptions: { treeshake } },
  };
  // The server reads from the page which of its scripts may run, and an old copy has different ones.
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

/** Compresses the text files that are new. */
async function compressTexts(outDir: string): Promise<void> {
  const texts = filesBelow(outDir)
    .filter((name) => TEXT.test(name))
    .map((name) => join(outDir, name));
  const packing = Object.entries(copies).flatMap(([ending, pack]) =>
    texts
      .filter((file) => isNew(file, ending))
      .map(async (file) => writeAtomically(`${file}.${ending}`, await pack(readFileSync(file)))),
  );
  await Promise.all(packing);
}

/** Adds the pictures and sounds that exist by now, even to a page that is being played. */
export async function addPublic(outDir = 'dist'): Promise<void> {
  const files = hashPublic();
  const [code] = readFileSync(stampFileOf(outDir), 'utf8').split('\n');
  // If the code has changed since the page was built, the game itself finds out what it needs.
  const needs = code!.startsWith(hashSource()) ? await learnNeeds(needsFolderOf(outDir)) : {};
  cpSync('public', outDir, { recursive: true, filter: (file) => !PARTIAL_FILE.test(file) });
  clearOld(outDir, 'art', filesBelow('public/art'));
  for (const bundle in needs) {
    const index = join(outDir, 'art', bundle, 'index.json');
    if (!existsSync(index)) continue;
    const own = JSON.parse(readFileSync(index, 'utf8'));
    writeAtomically(index, JSON.stringify({ ...own, needs: needs[bundle] }));
  }
  await compressTexts(outDir);
  writeFileSync(stampFileOf(outDir), `${code}\n${files}`);
}
