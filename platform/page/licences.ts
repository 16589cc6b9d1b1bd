import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

const FONTS = '@fontsource/';

/**
 * The fonts' authors require that their licences are published with them. Each font package brings its own.
 */
export const fontLicences: Plugin = {
  name: 'font-licences',
  generateBundle() {
    const { devDependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
    for (const name of Object.keys(devDependencies).filter((name) => name.startsWith(FONTS)))
      this.emitFile({
        type: 'asset',
        fileName: `licenses/${name.slice(FONTS.length)}.txt`,
        source: readFileSync(`node_modules/${name}/LICENSE`, 'utf8'),
      });
  },
};
