import { readdirSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { defineConfig, normalizePath, type Plugin, type Rolldown } from 'vite';
import { askTwice, tellIfGone } from './platform/page/askTwice.ts';
import { pageTextKeys } from './platform/page/pageTexts.ts';
import { watchStart } from './platform/page/watchStart.ts';
import { languages } from './scripts/configs/general/languages.ts';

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

const STAGE = /@quorvane[\\/]stage[\\/]|[\\/]page[\\/](?!main)/;
const CODE = /[\\/](scripts|modules|bridge)[\\/]|startGame/;
const CONTENT =
  /[\\/]assets[\\/](kit|resources|fader|rooms|fonts|event-collection-game)[\\/]|locales[\\/]byFolder/;

/** What comes in one file. The rest is a file for each content that is asked for. */
const groups = [
  // All that begins before the game's own code is there.
  { name: 'page', test: /vite[\\/]preload-helper|[\\/]assets[\\/]fonts[\\/]fonts/, priority: 5 },
  { name: 'pixi', test: /node_modules[\\/]/, priority: 4 },
  // The game uses some of it, too, and would else take it into its own file.
  { name: importedBy(page, 'stage'), debugName: 'stage', test: STAGE, priority: 4 },
  // They are made up while the rest still comes in.
  { name: importedBy(tables, 'tables'), debugName: 'tables', test: CODE, priority: 4 },
  { name: importedBy(starts, 'game'), debugName: 'game', test: CODE, priority: 2 },
  { name: importedBy(starts, 'content'), debugName: 'content', test: CONTENT, priority: 1 },
  { name: 'later', test: (id: string) => CODE.test(id) || CONTENT.test(id) || id.includes('laterModules') },
];

/** Puts into the page what it shows before anything else has come. `tools/art/firstSight.ts` makes it. */
const firstSight: Plugin = {
  name: 'first-sight',
  transformIndexHtml: {
    order: 'pre',
    handler: (page) =>
      page.replaceAll(
        /%firstSight:(\w+)%/g,
        (_, name) => `data:image/webp;base64,${readFileSync(`public/art/${name}.webp`, 'base64')}`,
      ),
  },
};

/** A line over everything. */
const noticeStyle =
  'position: fixed; z-index: 2; right: 0; bottom: 10%; left: 0; margin: 0; padding: 8px; text-align: center; color: #fff; background: #2f2a78cc; font: 18px sans-serif';

/** What the page has to say when nothing else comes stands in it. */
const pageTexts: Plugin = {
  name: 'page-texts',
  transformIndexHtml: {
    order: 'pre',
    handler(page) {
      const textsOf = (locale: string) => {
        const texts = JSON.parse(readFileSync(`assets/locales/common/${locale}.json`, 'utf8'));
        return Object.fromEntries(pageTextKeys.map((key) => [key, texts[key]]));
      };
      const all = Object.fromEntries(
        languages.availableLanguagesLocales.map((locale) => [locale, textsOf(locale)]),
      );
      const script = `
        const pageTexts = ${JSON.stringify(all)};
        const pageText = (key) => (pageTexts[document.documentElement.lang] || pageTexts.en)[key];
        // The youngest things that the game needs. Whatever goes wrong without them, this is why.
        const isTooOld = !Array.prototype.toSorted || !window.OffscreenCanvas;
        const pageNotice = (key) => {
          const line = document.createElement('p');
          line.setAttribute('role', 'alert');
          line.textContent = pageText(isTooOld ? 'browserTooOld' : key);
          line.style.cssText = '${noticeStyle}';
          // The body may not have come yet.
          return document.documentElement.appendChild(line);
        };
        ${watchStart}`;
      return page.replace('<meta charset="utf-8" />', (charset) => `${charset}<script>${script}</script>`);
    },
  },
};

/** Bytes up to which a file of code is small: it comes in a moment, or not at all. */
const SMALL = 100_000;

/** A browser remembers that a module didn't come, and asks for it again only at another address. */
const askAgain: Plugin = {
  name: 'ask-again',
  generateBundle: {
    order: 'post',
    handler(_, files) {
      const chunks = Object.values(files).filter((file) => file.type === 'chunk');
      // At another address it would be there twice, if others import it, too.
      const shared = new Set(chunks.flatMap(({ imports }) => imports));
      const sizes = new Map(chunks.map(({ fileName, code }) => [fileName, code.length]));
      for (const chunk of chunks) {
        const used = new Set<typeof askTwice | typeof tellIfGone>();
        chunk.code = chunk.code.replace(/\bimport\(`\.\/([^`]+)`\)/g, (first, name) => {
          const file = `assets/${name}`;
          if (shared.has(file)) return first;
          const again = `()=>import(\`./${name}?\${Date.now()}\`)`;
          // What the page begins with imports large files in its turn, and begins anew without them.
          if (chunk.isEntry) return `${first}.catch(${again})`;
          const isSmall = sizes.get(file)! <= SMALL;
          used.add(tellIfGone);
          if (isSmall) used.add(askTwice);
          const asked = isSmall ? `askTwice(${first},${again})` : `${first}.catch(${again})`;
          return `${asked}.catch(error=>tellIfGone(error,\`/${file}\`))`;
        });
        chunk.code = [chunk.code, ...used].join('\n');
      }
    },
  },
};

const isOfGame = (id: string): boolean => /[\\/]scripts[\\/]/.test(id);

/** The game is on its way while the code that asks for it is started. */
const fetchGameEarly: Plugin = {
  name: 'fetch-game-early',
  transformIndexHtml: {
    order: 'post',
    handler(page, { path, bundle = {} }) {
      const game = Object.values(bundle).find(({ name }) => name === 'gameModules');
      if (path !== '/index.html' || !game) return page;
      // It would be there last, and nothing would begin before.
      const begins = Object.values(bundle).filter(({ fileName }) => page.includes(fileName));
      const late = begins.flatMap((file) => (file.type === 'chunk' ? file.moduleIds : [])).find(isOfGame);
      if (late) throw new Error(`The page begins with "${late}", which lies among the game's own code`);
      const files = new Set([game.fileName]);
      // The set grows while it is walked through.
      for (const name of files) {
        const file = bundle[name];
        if (file?.type === 'chunk') for (const next of file.imports) files.add(next);
      }
      const sizeOf = (file: string) => (bundle[file]?.type === 'chunk' ? bundle[file].code.length : 0);
      // The small ones are made ready while the large ones still come in.
      const links = [...files]
        .filter((file) => !page.includes(file))
        .sort((a, b) => sizeOf(a) - sizeOf(b))
        .map((file) => `<link rel="modulepreload" crossorigin href="/${file}">`);
      return page.replace('<template id="next">', `$&${links.join('')}`);
    },
  },
};

/** Only letters need it. In the head it would hold up the title. */
const styleLast: Plugin = {
  name: 'style-last',
  transformIndexHtml: {
    order: 'post',
    handler: (page) => page.replace(/(<link rel="stylesheet".*?>)(.*)(?=<\/body>)/s, '$2$1'),
  },
};

/** Browsers compile these as they come in, and not function by function while the player waits. */
const compileEarly: Plugin = {
  name: 'compile-early',
  // Tests open many pages, and each of them calls little of it.
  apply: (_, { mode }) => mode !== 'played',
  generateBundle: {
    order: 'post',
    handler(_, files) {
      for (const file of Object.values(files))
        if (file.type === 'chunk' && ['pixi', 'stage', 'tables', 'content', 'game'].includes(file.name))
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
    },
  },
};

export default defineConfig(({ command }) => ({
  // Nothing but this command may decide it: what stands behind it would let players cheat.
  plugins: [firstSight, pageTexts, fetchGameEarly, styleLast, askAgain, compileEarly],
  define: { __TEAM__: command === 'serve' },
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 3000,
    rolldownOptions: { output: { codeSplitting: { groups } } },
  },
  server: {
    host: '127.0.0.1',
    // The defaults, and what the backend knows of the players.
    fs: { deny: ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', '**/.cache/**'] },
    watch: { ignored: ['**/.cache/**', '**/dist/**'] },
  },
}));
