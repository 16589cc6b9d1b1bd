import { basename, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'vite';

/**
 * Bundles a module with its imports into a folder, and returns the bundle's address. The game starts in a
 * fraction of the time that way.
 */
export async function bundleForNode(module: string, folder: string): Promise<string> {
  await build({
    configFile: false,
    logLevel: 'warn',
    // As in the released game, without the tools for developers.
    define: { __TEAM__: false },
    ssr: { noExternal: true },
    build: { ssr: module, outDir: folder, emptyOutDir: true, copyPublicDir: false },
  });
  return pathToFileURL(resolve(folder, `${basename(module, '.ts')}.js`)).href;
}
