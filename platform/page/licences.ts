import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

const FONTS = '@fontsource/';

/** Adds the fonts' licences to the build, as fonts must not be published without them. */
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
