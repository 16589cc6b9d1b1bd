import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { defineConfig, normalizePath, type Rolldown } from 'vite';
import { firstSight, pageNotices } from './platform/page/firstSight.ts';
import { fontLicences } from './platform/page/licences.ts';
import { compileEarly, fetchGameEarly, loadOnlyOnce, styleLast } from './platform/page/loadOrder.ts';
import { retryImports } from './platform/page/retryImports.ts';

const rooms = readdirSync('assets').filter((name) => name.startsWith('room-'));
/** Everything that these import is loaded before the first room appears. */
const starts = [
  ...['gameModules', 'startGame'].map((name) => resolve(`platform/page/${name}.ts`)),
  ...rooms.map((room) => resolve(`assets/${room}/content.ts`)),
  resolve('assets/locales/byFolder.ts'),
];
const tables = [resolve('scripts/configs/config.ts')];
const page = [resolve('platform/page/main.ts')];

/** Gives this name to these modules and everything that they import. */
function importedBy(imports: readonly string[], name: string) {
  let found: Set<string> | null = null;
  return (id: string, graph: Rolldown.ChunkingContext) => {
    if (!found) {
      found = new Set(imports.map(normalizePath));
      // The set grows during the loop.
      for (const one of found)
        for (const next of graph.getModuleInfo(one)?.importedIds ?? []) found.add(next);
    }
    return found.has(id) ? name : null;
  };
}

/** The stage, the page's own code and its fonts. `main`, which starts all of it, remains a separate file. */
const PAGE = /@quorvane[\\/]stage[\\/]|[\\/]page[\\/](?!main)|[\\/]assets[\\/]fonts[\\/]fonts/;
const CODE = /[\\/](scripts|modules|bridge)[\\/]|startGame/;
const CONTENT =
  /[\\/]assets[\\/](kit|resources|fader|rooms|fonts|event-collection-game)[\\/]|locales[\\/]byFolder/;

/** Each group becomes one file. All other content has separate files, loaded on request. */
const groups = [
  // All other files use it to load code.
  { name: 'importHelper', test: /vite[\\/]preload-helper/, priority: 5 },
  // PixiJS is the page's only library.
  { name: 'pixi', test: /node_modules[\\/]/, priority: 4 },
  // Everything that starts before the game's own code has loaded. The game uses some of it, too, and would
  // otherwise take it into its own file.
  { name: importedBy(page, 'pageAndStage'), debugName: 'pageAndStage', test: PAGE, priority: 4 },
  // The tables are built while the rest is still loading.
  { name: importedBy(tables, 'tables'), debugName: 'tables', test: CODE, priority: 4 },
  { name: importedBy(starts, 'game'), debugName: 'game', test: CODE, priority: 2 },
  { name: importedBy(starts, 'content'), debugName: 'content', test: CONTENT, priority: 1 },
  // What nobody sees in his first minute.
  { name: 'later', test: (id: string) => CODE.test(id) || CONTENT.test(id) || id.includes('laterModules') },
];

/** Other hashes can contain a hyphen and so a word such as "-Ad4.", for which ad blockers refuse the file. */
const names = { hashCharacters: 'base36' } as const;

export default defineConfig(({ command }) => ({
  plugins: [
    firstSight,
    pageNotices,
    fetchGameEarly,
    loadOnlyOnce,
    styleLast,
    retryImports,
    compileEarly,
    fontLicences,
  ],
  // Only the command may decide this, as the code behind it would let players cheat.
  define: { __TEAM__: command === 'serve' },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 3000,
    license: { fileName: 'licenses/libraries.txt' },
    rolldownOptions: { output: { ...names, codeSplitting: { groups } } },
  },
  worker: { rolldownOptions: { output: names } },
  server: {
    host: '127.0.0.1',
    // The default list, and the backend's data about players.
    fs: { deny: ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', '**/.cache/**'] },
    watch: { ignored: ['**/.cache/**', '**/dist/**'] },
  },
}));
