import type { Plugin } from 'vite';
import { askTwice, tellIfGone } from './askTwice.ts';

/** Bytes up to which a file of code is small: it comes in a moment, or not at all. */
const SMALL = 100_000;

/** A browser remembers that a module didn't come, and asks for it again only at another address. */
export const askAgain: Plugin = {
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
