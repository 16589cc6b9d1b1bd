import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Picture } from './draw';
import { writeAtomically } from './files';
import { readPixels } from './render';

/** Width and quality of each picture. Both are low, as the pictures are part of the page itself. */
const shown = { startScreen: [936, 42], logo: [560, 50] } as const;

/** Pixels. */
const HOME_ICON_SIZE = 512;
const LINK_PICTURE = { width: 1200, height: 630 };

/** Writes an icon for the home screens of phones, which cut its corners themselves. Not all take an SVG. */
export async function writeHomeIcon(icon: string, output: string): Promise<void> {
  const square = Buffer.from(readFileSync(icon, 'utf8').replace(/ rx="\d+"/, ''));
  const { width, height } = await sharp(square).metadata();
  // At 72 dots per inch an SVG is drawn in its own size.
  const density = (72 * HOME_ICON_SIZE) / Math.min(width, height);
  const picture = sharp(square, { density }).resize(HOME_ICON_SIZE, HOME_ICON_SIZE).removeAlpha();
  writeAtomically(join(output, 'homeIcon.png'), await picture.png().toBuffer());
}

/**
 * Writes small copies of what the loading curtain shows at startup. The page contains them
 * (`platform/page/firstSight.ts`). Shared links show both as one picture.
 */
export async function writeFirstSight(pictures: readonly Picture[], output: string): Promise<void> {
  const wholes: Buffer[] = [];
  for (const [name, [width, quality]] of Object.entries(shown)) {
    const drawn = pictures.find(({ addresses }) => addresses.some(({ path }) => path === `images/${name}`));
    if (!drawn) throw new Error(`Picture "images/${name}" not found in the bundle "fader"`);
    const { wholeWidth, wholeHeight, left, top } = drawn;
    const raw = { width: drawn.width, height: drawn.height, channels: 4 } as const;
    // A step of its own, as sharp would otherwise resize before it extends.
    const whole = await sharp(readPixels(drawn.file), { raw })
      .extend({
        left,
        top,
        right: wholeWidth - left - drawn.width,
        bottom: wholeHeight - top - drawn.height,
        background: '#0000',
      })
      .png()
      .toBuffer();
    wholes.push(whole);
    writeAtomically(
      join(output, `${name}.webp`),
      await sharp(whole).resize(width).webp({ quality }).toBuffer(),
    );
  }
  const [scene, logo] = wholes;
  // The logo is placed as in `index.html`.
  const unit = LINK_PICTURE.height / 1080;
  const title = await sharp(logo)
    .resize(Math.round(1120 * unit))
    .toBuffer();
  const { width, height } = await sharp(title).metadata();
  const left = Math.round((LINK_PICTURE.width - width) / 2);
  const top = Math.round(190 * unit - height / 2);
  const linkPicture = sharp(scene)
    .resize(LINK_PICTURE)
    .composite([{ input: title, left, top }]);
  writeAtomically(join(output, 'linkPicture.jpg'), await linkPicture.jpeg({ quality: 80 }).toBuffer());
}
