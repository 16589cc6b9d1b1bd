import type { Plugin } from 'vite';

const isOfGame = (id: string): boolean => /[\\/]scripts[\\/]/.test(id);

/** Starts loading the game's code while the code that asks for it is still starting. */
export const fetchGameEarly: Plugin = {
  name: 'fetch-game-early',
  transformIndexHtml: {
    order: 'post',
    handler(page, { path, bundle = {} }) {
      const game = Object.values(bundle).find(({ name }) => name === 'gameModules');
      if (path !== '/index.html' || !game) return page;
      // The game's own code arrives last, so the page must not need any of it to begin.
      const firstFiles = Object.values(bundle).filter(({ fileName }) => page.includes(fileName));
      const gameModule = firstFiles
        .flatMap((file) => (file.type === 'chunk' ? file.moduleIds : []))
        .find(isOfGame);
      if (gameModule)
        throw new Error(`index.html must not load "${gameModule}" at once: the game's own code comes last`);
      const files = new Set([game.fileName]);
      // The set grows during the loop.
      for (const name of files) {
        const file = bundle[name];
        if (file?.type === 'chunk') for (const next of file.imports) files.add(next);
      }
      const sizeOf = (file: string) => (bundle[file]?.type === 'chunk' ? bundle[file].code.length : 0);
      // The small files are compiled while the large ones are still loading.
      const links = [...files]
        .filter((file) => !page.includes(file))
        .sort((a, b) => sizeOf(a) - sizeOf(b))
        .map((file) => `<link rel="modulepreload" crossorigin href="/${file}">`);
      // `index.html` loads what is in this template once it has the library that draws.
      return page.replace('<template id="next">', `$&${links.join('')}`);
    },
  },
};

/**
 * Safari 16 doesn't know `modulepreload`. Vite would `fetch` the files in its place, and Safari would then load
 * each of them a second time to run it. With `modulePreload.polyfill: false` Vite would preload them in another way,
 * and Safari then remembers for ever if one has failed.
 */
export const loadOnlyOnce: Plugin = {
  name: 'load-only-once',
  enforce: 'pre',
  load: (id) => (id.includes('vite/modulepreload-polyfill') ? '' : null),
};

/** Only text needs the stylesheet. In the head it would delay the first picture. */
export const styleLast: Plugin = {
  name: 'style-last',
  transformIndexHtml: {
    order: 'post',
    handler: (page) => page.replace(/(<link rel="stylesheet".*?>)(.*)(?=<\/body>)/s, '$2$1'),
  },
};

/** Groups of `vite.config.ts`. The file of each room is called `content`, too. */
const first = ['pixi', 'pageAndStage', 'tables', 'content', 'game'];

/** Makes browsers compile these files as they arrive, not function by function while the player waits. */
export const compileEarly: Plugin = {
  name: 'compile-early',
  // In this mode tests open many pages, and each of them calls little of the code.
  apply: (_, { mode }) => mode !== 'played',
  generateBundle: {
    order: 'post',
    handler(_, files) {
      for (const file of Object.values(files)) {
        if (file.type !== 'chunk' || !first.includes(file.name)) continue;
        file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
        // Otherwise a source map would lead to the wrong line.
        const map = files[`${file.fileName}.map`];
        if (map?.type === 'asset') map.source = String(map.source).replace('"mappings":"', '$&;');
      }
    },
  },
};
