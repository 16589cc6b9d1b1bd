import type { Plugin } from 'vite';
import { retryOnce, tellIfGone } from './retryOnce.ts';

/** Bytes. A smaller code file arrives in a moment or not at all. */
const SMALL = 100_000;

/** Asks for a missing module again. Browsers remember the failure and try again only at another address. */
export const retryImports: Plugin = {
  name: 'ask-again',
  generateBundle: {
    order: 'post',
    handler(_, files) {
      const chunks = Object.values(files).filter((file) => file.type === 'chunk');
      // Asking for a module at another address would load it twice if others import it, too.
      const shared = new Set(chunks.flatMap(({ imports }) => imports));
      const sizes = new Map(chunks.map(({ fileName, code }) => [fileName, code.length]));
      for (const chunk of chunks) {
        const used = new Set<typeof retryOnce | typeof tellIfGone>();
        chunk.code = chunk.code.replace(/\bimport\(`\.\/([^`]+)`\)/g, (first, name) => {
          const file = `assets/${name}`;
          if (shared.has(file)) return first;
          const retry = `()=>import(\`./${name}?\${Date.now()}\`)`;
          // What an entry loads imports large files, so it can't count as small. If it fails, the page
          // restarts.
          if (chunk.isEntry) return `${first}.catch(${retry})`;
          const isSmall = sizes.get(file)! <= SMALL;
          used.add(tellIfGone);
          if (isSmall) used.add(retryOnce);
          const expression = isSmall ? `retryOnce(${first},${retry})` : `${first}.catch(${retry})`;
          return `${expression}.catch(error=>tellIfGone(error,\`/${file}\`))`;
        });
        // As text, a function is its source code.
        chunk.code = [chunk.code, ...used].join('\n');
      }
    },
  },
};
