import { readFileSync } from 'node:fs';
import { defineConfig, type Plugin } from 'vite';

/** What comes in one file. The rest is a file for each content that is asked for. */
const groups = [
  // All that begins before the game's own code is there.
  {
    name: 'page',
    test: /vite[\\/]preload-helper|[\\/]assets[\\/]fonts[\\/]fonts|[\\/]page[\\/]notice/,
    priority: 3,
  },
  { name: 'pixi', test: /node_modules[\\/]/, priority: 2 },
  { name: 'stage', test: /@quorvane[\\/]stage[\\/]/, priority: 2 },
  { name: 'game', test: /[\\/](scripts|modules|bridge)[\\/]|startGame/, priority: 1 },
  { name: 'content', test: /[\\/]assets[\\/](kit|resources|fader|rooms|fonts)[\\/]|locales[\\/]byFolder/ },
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

/** A browser remembers that a module didn't come, and asks for it again only at another address. */
const askAgain: Plugin = {
  name: 'ask-again',
  generateBundle: {
    order: 'post',
    handler(_, files) {
      const chunks = Object.values(files).filter((file) => file.type === 'chunk');
      // At another address it would be there twice, if others import it, too.
      const shared = new Set(chunks.flatMap(({ imports }) => imports));
      for (const chunk of chunks) {
        chunk.code = chunk.code.replace(/\bimport\(`\.\/([^`]+)`\)/g, (first, name) =>
          shared.has(`assets/${name}`) ? first : `${first}.catch(()=>import(\`./${name}?\${Date.now()}\`))`,
        );
      }
    },
  },
};

export default defineConfig(({ command }) => ({
  // Nothing but this command may decide it: what stands behind it would let players cheat.
  plugins: [firstSight, askAgain],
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
