import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import { designedRooms, loadRoom } from '.';
import { buildNames } from './builds';
import { showroom } from './builds/showroom';
import { roomPictures } from './kit/pictures';
import { roomScene, type State } from './kit/scene';

/**
 * Draws rooms as a phone shows them, in a few seconds and without the game. Saves them in `.cache/rooms`.
 *
 * npm run room -- artistGarden     as found, cleaned, and in its three looks
 * npm run room -- artistGarden 2   one look as large as it gets; 0 is as found
 * npm run room                     all rooms with a `design.ts` side by side, in three states
 * npm run room -- builds sofa      all sofas; without a name, all furniture
 */
const [room = '', only = ''] = process.argv.slice(2);
const [WIDE, HIGH, GAP] = [1170, 540, 10];
const output = fileURLToPath(new URL('../../../.cache/rooms/', import.meta.url));

interface Shot {
  room: string;
  state: State;
}

/** Draws a loaded room in any state. Keyed by room. */
const loaded = new Map<string, (state: State) => string>();

async function draw({ room, state }: Shot): Promise<string> {
  if (!loaded.has(room)) {
    const { design, builds, people } = await loadRoom(`room-${room}`);
    const pictures = roomPictures(design, builds);
    loaded.set(room, (state) => roomScene(design, pictures, state, people));
  }
  return loaded.get(room)!(state);
}

/**
 * Puts several pictures on one sheet. Each is rendered alone and whole, and cropped afterwards: resvg crashes
 * on a group with opacity, clip or filter that lies completely outside of its picture.
 */
async function sheet(file: string, shots: readonly Shot[], columns: number, width: number): Promise<void> {
  const height = Math.round((width * HIGH) / WIDE);
  const cells: string[] = [];
  for (const [i, shot] of shots.entries()) {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="-1100 -800 2200 1600" width="2200" height="1600">${await draw(shot)}</svg>`;
    const png = new Resvg(svg, { fitTo: { mode: 'width', value: only ? 3200 : 1800 } }).render().asPng();
    const [x, y] = [(i % columns) * (width + GAP), Math.floor(i / columns) * (height + GAP)];
    cells.push(
      `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${-WIDE / 2} ${-HIGH / 2} ${WIDE} ${HIGH}"><image x="-1100" y="-800" width="2200" height="1600" href="data:image/png;base64,${png.toString('base64')}"/></svg>`,
    );
  }
  save(file, columns * (width + GAP), Math.ceil(shots.length / columns) * (height + GAP), cells.join(''));
}

function save(file: string, width: number, height: number, body: string): void {
  mkdirSync(output, { recursive: true });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}"><rect width="100%" height="100%" fill="#fff"/>${body}</svg>`;
  writeFileSync(join(output, file), new Resvg(svg, { font: { loadSystemFonts: true } }).render().asPng());
  console.log(join('.cache/rooms', file));
}

if (room === 'builds') {
  const names = buildNames().filter((name) => name.includes(only));
  const { width, height, body } = showroom(names);
  save(`builds${only && `-${only.replace('/', '-')}`}.png`, width, height, body);
} else if (!room) {
  const states: State[] = ['found', 1, 2];
  await sheet(
    'all.png',
    designedRooms().flatMap((name) => states.map((state) => ({ room: name, state }))),
    6,
    280,
  );
} else {
  const states: State[] = only ? [Number(only) || 'found'] : ['found', 'clean', 1, 2, 3];
  await sheet(
    `${room}${only && `-${only}`}.png`,
    states.map((state) => ({ room, state })),
    only ? 1 : 2,
    only ? 1688 : 844,
  );
}
