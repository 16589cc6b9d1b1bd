import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { ArtIndex } from '@quorvane/stage';
import { expect, inject, test } from 'vitest';
import { filesBelow } from '#tools/run/filesBelow';

const folder = inject('folder');
const all = filesBelow(folder);
const files = all.filter((name) => name.endsWith('.js'));
/** The indexes of all bundles with pictures or sounds, with the names of their files. */
const indexes = all
  .filter((name) => /^art\/[^/]+\/index\.json$/.test(name))
  .map((name) => ({ name, ...(JSON.parse(readFileSync(join(folder, name), 'utf8')) as ArtIndex) }));
const resources = indexes.find(({ name }) => name === 'art/resources/index.json')!;

test('neither the game nor a room waits for windows that are opened later', () => {
  /** Whether a file imports these windows statically, so that it can't run without them. */
  const waits = (name: string) =>
    /import(\{[^}]*\}from)?"\.\/later-/.test(readFileSync(join(folder, name), 'utf8'));
  expect(files.some((name) => name.includes('/later-'))).toBe(true);
  // This build also contains pages for tests, which may import these windows.
  expect(files.filter((name) => /\/(game|gameModules|content)-/.test(name) && waits(name))).toEqual([]);
});

test('no name of a file can contain a word by chance for which ad blockers refuse it', () => {
  const hashed = all.filter((name) => /^assets\/.*\.(js|css|woff2)$/.test(name));
  expect(hashed.filter((name) => !/-[a-z\d]{8}\.\w+$/.test(name))).toEqual([]);
});

test('the tables load without any other file of the game', () => {
  const tables = files.filter((name) => name.includes('/tables-'));
  expect(tables).toHaveLength(1);
  expect(readFileSync(join(folder, tables[0]!), 'utf8')).not.toMatch(/\bimport\b[^;\n]*["'`]\.\//);
});

test('the page knows what its prefabs show without building them', () => {
  const { needs } = resources;
  expect(needs?.['prefabs/interface/hint']).toEqual(['resources/ui/bubbles/tooltip']);
  // A scene needs the prefabs in it, and everything that these show.
  expect(needs?.['scenes/main']).toEqual(expect.arrayContaining(needs!['prefabs/interface/room-hud']!));
});

test('each sheet that an index names lies beside it', () => {
  const sheets = indexes.flatMap(({ name, atlases = [] }) =>
    atlases.map(({ image }) => join(dirname(name), image)),
  );
  expect(sheets.length).toBeGreaterThan(0);
  expect(sheets.filter((name) => !existsSync(join(folder, name)))).toEqual([]);
});

test('all that phones and networks show of the game is there', () => {
  const read = (name: string) => readFileSync(join(folder, name), 'utf8');
  const text = read('index.html') + read('manifest.webmanifest');
  // The server would answer a wrong address with the page.
  const named = [...text.matchAll(/(?:href|content|"src")(?:=|: )"\/([^"]+\.(?:png|jpg|svg))"/g)].map(
    ([, name]) => name!,
  );
  expect(named).toEqual(expect.arrayContaining(['icon.svg', 'art/homeIcon.png', 'art/linkPicture.jpg']));
  expect(named.filter((name) => !existsSync(join(folder, name)))).toEqual([]);
});

test('players download no picture of the interface that nothing shows', () => {
  const { atlases = [], skeletons = {} } = resources;
  const shown = new Set(indexes.flatMap(({ needs = {} }) => Object.values(needs).flat()));
  const animated = JSON.stringify(skeletons);
  const pictures = atlases
    .flatMap(({ frames }) => Object.keys(frames))
    // The events' tables name the paintings of the gallery.
    .filter((path) => path.startsWith('ui/') && !path.startsWith('ui/art-gallery/'));
  expect(pictures.length).toBeGreaterThan(0);
  const isShown = (path: string) => shown.has(`resources/${path}`) || animated.includes(`"${path}"`);
  expect(pictures.filter((path) => !isShown(path))).toEqual([]);
});

test('the game that players get contains no developer console', () => {
  const withText = (text: string) =>
    files.filter((name) => readFileSync(join(folder, name), 'utf8').includes(text));
  // Proves that texts of the code can be found.
  expect(withText('settingsPanel').length).toBeGreaterThan(0);
  // A text of the commands, two of the panel, and the constant that would let the page load them.
  for (const text of ['Не удалось распознать число', 'Закрыть', 'developer-tool', '__TEAM__'])
    expect(withText(text), text).toEqual([]);
});

test.each([
  ['libraries', 'Mathew Groves, Chad Engler', 'The above copyright notice and this permission notice'],
  ['nunito', 'The Nunito Project Authors', 'SIL OPEN FONT LICENSE'],
  ['m-plus-rounded-1c', 'The Rounded M+ Project Authors', 'SIL OPEN FONT LICENSE'],
  ['fluent-emoji', 'Microsoft Corporation', 'The above copyright notice and this permission notice'],
])('the licence of "%s" goes out with the page', (name, owner, terms) => {
  const text = readFileSync(join(folder, `licenses/${name}.txt`), 'utf8');
  expect(text).toContain(owner);
  expect(text).toContain(terms);
});
