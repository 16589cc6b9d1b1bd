import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { fingerprint, writeAtomically } from './files';
import { makeLetters } from './letters';

const root = join(dirname(fileURLToPath(import.meta.url)), '../..');
const output = join(root, 'public/art');
const stampFile = join(output, 'stamp');

// Ends the build when the process that started it is gone.
process.on('disconnect', () => process.exit(1));
// Otherwise the open channel would keep a finished build running.
process.channel?.unref();

/** Returns a fingerprint of everything that a recipe can read. */
function stamp() {
  // Room folders count completely, as the small pictures of rooms show where things stand.
  const artFolders = readdirSync(join(root, 'assets'))
    .map((name) => join(root, 'assets', name, name.startsWith('room') ? '' : 'art'))
    .filter(existsSync);
  return fingerprint(
    [join(root, 'tools/art'), join(root, 'scripts/configs'), ...artFolders],
    [join(root, 'package-lock.json'), join(root, 'public/icon.svg')],
  );
}

// The fonts for texts are made separately, as texts change much more often than pictures.
let letters: Promise<void> | undefined;
const lettersMade = () => (letters ??= makeLetters(output, join(root, 'assets/locales')));

const now = stamp();
if (!existsSync(stampFile) || readFileSync(stampFile, 'utf8') !== now) {
  // The recipes and their sources take a second to load.
  const { makeArt } = await import('./make');
  try {
    await makeArt(output, join(root, '.cache/art'), () => {
      // `npm start` waits only until here.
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
