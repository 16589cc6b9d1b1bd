import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { writeAtomically } from './files';
import { makeLetters } from './letters';
import { stampOf } from './stamp';

const root = join(dirname(fileURLToPath(import.meta.url)), '../..');
const output = join(root, 'public/art');
const stampFile = join(output, 'stamp');

// Ends the build when the process that started it is gone.
process.on('disconnect', () => process.exit(1));
// Otherwise the open channel would keep a finished build running.
process.channel?.unref();

// The fonts for texts are made separately, as texts change much more often than pictures.
let letters: Promise<void> | undefined;
const lettersMade = () => (letters ??= makeLetters(output, join(root, 'assets/locales')));

const now = stampOf(root);
if (!existsSync(stampFile) || readFileSync(stampFile, 'utf8') !== now) {
  // The recipes and their sources take a second to load.
  const { makeArt } = await import('./make');
  try {
    await makeArt(output, join(root, '.cache/art'), () => {
      // All that a new player needs in the first hour is drawn: `npm start` waits only until here.
      process.send?.('first hour');
      // Workers do the drawing, so there is time for this.
      void lettersMade();
    });
    writeAtomically(stampFile, now);
  } catch (error) {
    console.error(error instanceof AggregateError ? error.errors.join('\n') : error);
    process.exitCode = 1;
  }
}
await lettersMade();
