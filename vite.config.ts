import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { defineConfig, normalizePath, type Rolldown } from 'vite';
import { askAgain } from './platform/page/askAgain.ts';
import { compileEarly, fetchGameEarly, styleLast } from './platform/page/firstFiles.ts';
import { firstSight, firstWords } from './platform/page/firstSight.ts';
import { fontLicences } from './platform/page/licences.ts';

const rooms = readdirSync('assets').filter((name) => name.startsWith('room-'));
/** What they import is there before the first room stands. */
const starts = [
  ...['gameModules', 'startGame'].map((name) => resolve(`platform/page/${name}.ts`)),
  ...rooms.map((room) => resolve(`assets/${room}/content.ts`)),
  resolve('assets/locales/byFolder.ts'),
];
const tables = [resolve('scripts/configs/config.ts')];
const page = [resolve('platform/page/main.ts')];

/** The name for all that these import, themselves included. */
function importedBy(imports: readonly string[], name: string) {
  let found: Set<string> | null = null;
  return (id: string, graph: Rolldown.ChunkingContext) => {
    if (!found) {
      found = new Set(imports.map(normalizePath));
      // The set grows while it is walked through.
      for (const one of found)
        for (const next of graph.getModuleInfo(one)?.importedIds ?? []) found.add(next);
    }
    return found.has(id) ? name : null;
  };
}

const PAGE = /@quorvane[\\/]stage[\\/]|[\\/]page[\\/](?!main)|[\\/]assets[\\/]fonts[\\/]fonts/;
const CODE = /[\\/](scripts|modules|bridge)[\\/]|startGame/;
const CONTENT =
  /[\\/]assets[\\/](kit|resources|fader|rooms|fonts|event-collection-game)[\\/]|locales[\\/]byFolder/;

/** What comes in one file. The rest is a file for each content that is asked for. */
const groups = [
  // All others fetch code with it.
  { name: 'importHelper', test: /vite[\\/]preload-helper/, priority: 5 },
  { name: 'pixi', test: /node_modules[\\/]/, priority: 4 },
  // All that begins before the game's own code is there. The game uses some of it, too, and would else take it into its
  // own file.
  { name: importedBy(page, 'pageAndStage'), debugName: 'pageAndStage', test: PAGE, priority: 4 },
  // They are made up while the rest still comes in.
  { name: importedBy(tables, 'tables'), debugName: 'tables', test: CODE, priority: 4 },
  { name: importedBy(starts, 'game'), debugName: 'game', test: CODE, priority: 2 },
  { name: importedBy(starts, 'content'), debugName: 'content', test: CONTENT, priority: 1 },
  { name: 'later', test: (id: string) => CODE.test(id) || CONTENT.test(id) || id.includes('laterModules') },
];

export default defineConfig(({ command }) => ({
  plugins: [firstSight, firstWords, fetchGameEarly, styleLast, askAgain, compileEarly, fontLicences],
  // Nothing but this command may decide it: what stands behind it would let players cheat.
  define: { __TEAM__: command === 'serve' },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 3000,
    license: { fileName: 'licenses/libraries.txt' },
    rolldownOptions: { output: { codeSplitting: { groups } } },
  },
  server: {
    host: '127.0.0.1',
    // The defaults, and what the backend knows of the players.
    fs: { deny: ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', '**/.cache/**'] },
    watch: { ignored: ['**/.cache/**', '**/dist/**'] },
  },
}));
