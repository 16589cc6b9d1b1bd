import { join } from 'node:path';
import sharp from 'sharp';
import type { Picture } from './draw';
import { writeAtomically } from './files';
import { readPixels } from './render';

/** Width and quality of each picture. Both are low, as the pictures are part of the page itself. */
const shown = { startScreen: [936, 42], logo: [560, 50] } as const;

/** Pixels. */
const HOME_ICON_SIZE = 180;

/** Writes an icon for the home screens of iPhones, which take no SVG and show transparent areas black. */
export async function writeHomeIcon(icon: string, output: string): Promise<void> {
  const { width, height } = await sharp(icon).metadata();
  // At 72 dots per inch an SVG is drawn in its own size.
  const density = (72 * HOME_ICON_SIZE) / Math.min(width, height);
  const picture = sharp(icon, { density })
    .resize(HOME_ICON_SIZE, HOME_ICON_SIZE)
    .flatten({ background: '#f7b46a' });
  writeAtomically(join(output, 'homeIcon.png'), await picture.png().toBuffer());
}

/**
 * Writes small copies of what the loading curtain shows at startup. The page contains them
 * (`platform/page/firstSight.ts`).
 */
export async function writeFirstSight(pictures: readonly Picture[], output: string): Promise<void> {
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
    writeAtomically(
      join(output, `${name}.webp`),
      await sharp(whole).resize(width).webp({ quality }).toBuffer(),
    );
  }
}
