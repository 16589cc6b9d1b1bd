import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { chromium } from 'playwright-core';
import { findChromium } from '../run/chromium.mjs';
import { writeAtomically } from './files';

// Writes a page that shows all pictures with their names, and with `--png` also takes screenshots of it. Any
// other word limits it to paths within a bundle that contain it: `npm run sheet -- --png merge/sprites`.

const root = join(dirname(fileURLToPath(import.meta.url)), '../..');
const art = join(root, 'public/art');
const output = join(root, '.cache/sheet');
const wanted = process.argv.slice(2).find((word) => !word.startsWith('-')) ?? '';

/** Place and size on the sheet, offset in the whole picture (`ox`, `oy`), and that picture's size. */
interface Frame {
  x: number;
  y: number;
  w: number;
  h: number;
  ox: number;
  oy: number;
  ow: number;
  oh: number;
  /** Only pictures that can be stretched have them. */
  insets?: unknown;
}
interface Index {
  atlases: { image: string; frames: Record<string, Frame> }[];
}
type Shown = Frame & { path: string; image: string };

/** Larger pictures are scaled down to this width or height, before the page shows all at about half size. */
const largest = 160;

function cell({ path, image, x, y, w, h, ox, oy, ow, oh, insets }: Shown) {
  const scale = Math.min(1, largest / Math.max(ow, oh));
  const name = path.slice(path.lastIndexOf('/') + 1);
  const size = `${ow} × ${oh}${insets ? `, insets ${insets}` : ''}`;
  return `<figure title="${path}: ${size}"><div style="width:${ow * scale}px;height:${oh * scale}px"><i style="left:${ox * scale}px;top:${oy * scale}px;width:${w}px;height:${h}px;transform:scale(${scale});background:url(${image}) -${x}px -${y}px"></i></div><figcaption>${name}${insets ? ' ↔' : ''}</figcaption></figure>`;
}

const style = `body{margin:12px;background:#e9d2ab;font:12px sans-serif;color:#4a2d18;display:flex;flex-wrap:wrap;gap:8px 18px}
h2{font-size:13px;margin:0 0 2px}.row{display:flex;flex-wrap:wrap;gap:3px}figure{margin:0;padding:2px;background:#fff3da;border-radius:6px;text-align:center;zoom:.56}
figure>div{position:relative;margin:auto}i{position:absolute;transform-origin:0 0}figcaption{font-size:17px;max-width:160px;overflow-wrap:anywhere}`;

/** Lists the pictures by folder, with the levels of each line in order. */
function page(bundle: string, frames: Shown[]) {
  const folders = new Map<string, Shown[]>();
  for (const frame of frames) {
    const folder = frame.path.slice(0, frame.path.lastIndexOf('/'));
    folders.set(folder, [...(folders.get(folder) ?? []), frame]);
  }
  const compare = new Intl.Collator('en', { numeric: true }).compare;
  return [...folders]
    .sort(([a], [b]) => compare(a, b))
    .map(([folder, inFolder]) => {
      const cells = inFolder.sort((a, b) => compare(a.path, b.path)).map(cell);
      return `<section><h2>${bundle}/${folder}</h2><div class="row">${cells.join('')}</div></section>`;
    })
    .join('\n');
}

const bundles = readdirSync(art, { withFileTypes: true }).filter((entry) => entry.isDirectory());
const sections = bundles.map(({ name }) => {
  const index = JSON.parse(readFileSync(join(art, name, 'index.json'), 'utf8')) as Index;
  const frames = index.atlases.flatMap(({ image, frames }) =>
    Object.entries(frames).map(([path, frame]) => ({
      ...frame,
      path,
      image: pathToFileURL(join(art, name, image)).href,
    })),
  );
  return page(
    name,
    frames.filter(({ path }) => path.includes(wanted)),
  );
});
const file = join(output, 'index.html');
writeAtomically(
  file,
  `<!doctype html><meta charset="utf-8"><title>Pictures</title><style>${style}</style>${sections.join('\n')}`,
);
console.log(relative(root, file));

/** Several folders share a screenshot up to this height. */
const SHOT_HEIGHT = 1300;

/** Takes screenshots that never cut a folder in two. */
async function photograph() {
  const browser = await chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });
  const width = 1500;
  const view = await browser.newPage({ viewport: { width, height: 1400 } });
  await view.goto(pathToFileURL(file).href);
  const places = await view.$$eval('section', (found) =>
    found.map((section) => ({ top: section.offsetTop, bottom: section.offsetTop + section.offsetHeight })),
  );
  for (let first = 0, number = 0; first < places.length; number++) {
    const { top } = places[first]!;
    let last = first;
    while (last + 1 < places.length && places[last + 1]!.bottom - top <= SHOT_HEIGHT) last++;
    // Small folders stand side by side, so the last one needn't reach lowest.
    const height = Math.max(...places.slice(first, last + 1).map(({ bottom }) => bottom)) - top;
    const path = join(output, `${String(number).padStart(2, '0')}.png`);
    await view.screenshot({ path, fullPage: true, clip: { x: 0, y: top, width, height } });
    first = last + 1;
  }
  await browser.close();
}

if (process.argv.includes('--png')) await photograph();
