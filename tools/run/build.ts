import { cpSync, existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
import { build, type InlineConfig, mergeConfig } from 'vite';
import { fingerprint, HALF, writeWhole } from '../art/files';

const TEXT = /\.(js|css|html|json|svg|webmanifest)$/;
const compress = promisify(brotliCompress);
/** Higher ones take many times as long for two per cent. */
const options = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };

/** Changes with everything that the page is built from. */
function codeOf(config: InlineConfig): string {
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('VITE_'));
  const folders = ['assets', 'modules', 'platform', 'scripts', 'tests/browser/pages', 'tools/play'];
  const files = ['index.html', 'package-lock.json', 'tools/run/build.ts', 'vite.config.ts'];
  return fingerprint(folders, files) + JSON.stringify([config, settings.sort()]);
}

/** Changes with the pictures and sounds. */
const artOf = (): string => fingerprint([], ['public/art/stamp'].filter(existsSync));

const stampFileOf = (outDir: string) => `${outDir}.stamp`;

/**
 * Builds the page into a folder, with a compressed copy beside each text, unless that is what lies there already.
 * The backend is where the page is.
 */
export async function buildPage(outDir = 'dist', config: InlineConfig = {}): Promise<void> {
  process.env.VITE_BACKEND_URL ??= '/api/v1/';
  process.env.VITE_CHAMPIONSHIP_URL ??= '/api/championship';
  const stampFile = stampFileOf(outDir);
  const isThere = existsSync(join(outDir, 'index.html')) && existsSync(stampFile);
  // Of the time when the build begins: what is written meanwhile may not be in it.
  const code = codeOf(config);
  if (isThere && readFileSync(stampFile, 'utf8') === `${code}\n${artOf()}`) return;
  rmSync(stampFile, { force: true });
  // Players are shown no diary of what the game does and reports.
  const treeshake = { manualPureFunctions: ['console.log', 'console.debug', 'console.info'] };
  const own: InlineConfig = {
    logLevel: 'warn',
    build: { outDir, copyPublicDir: false, rolldownOptions: { treeshake } },
  };
  await build(mergeConfig(own, config));
  writeFileSync(stampFile, code);
  await addPublic(outDir);
}

/** Brings the pictures and sounds that are there by now, also into a page that is being played. */
export async function addPublic(outDir = 'dist'): Promise<void> {
  const art = artOf();
  cpSync('public', outDir, { recursive: true, filter: (file) => !HALF.test(file) });
  const texts = readdirSync(outDir, { recursive: true, encoding: 'utf8' }).filter((name) => TEXT.test(name));
  await Promise.all(
    texts.map(async (name) => {
      const file = join(outDir, name);
      writeWhole(`${file}.br`, await compress(readFileSync(file), options));
    }),
  );
  const [code] = readFileSync(stampFileOf(outDir), 'utf8').split('\n');
  writeFileSync(stampFileOf(outDir), `${code}\n${art}`);
}
