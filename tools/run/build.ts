import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
import { build, type InlineConfig, mergeConfig } from 'vite';

const TEXT = /\.(js|css|html|json|svg|webmanifest)$/;
const compress = promisify(brotliCompress);
/** Higher ones take many times as long for two per cent. */
const options = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };

/** Builds the page into a folder, with a compressed copy beside each text. The backend is where the page is. */
export async function buildPage(outDir = 'dist', config: InlineConfig = {}): Promise<void> {
  process.env.VITE_BACKEND_URL ??= '/api/v1/';
  process.env.VITE_CHAMPIONSHIP_URL ??= '/api/championship';
  // Players are shown no diary of what the game does and reports.
  const treeshake = { manualPureFunctions: ['console.log', 'console.debug', 'console.info'] };
  const own: InlineConfig = { logLevel: 'warn', build: { outDir, rolldownOptions: { treeshake } } };
  await build(mergeConfig(own, config));
  const texts = readdirSync(outDir, { recursive: true, encoding: 'utf8' }).filter((name) => TEXT.test(name));
  await Promise.all(
    texts.map(async (name) => {
      const file = join(outDir, name);
      writeFileSync(`${file}.br`, await compress(readFileSync(file), options));
    }),
  );
}
