import { join } from 'node:path';
import { bundleSets } from './bundles';
import { drawPictures } from './draw';
import { writeFirstSight, writeHomeIcon } from './firstSight';
import { fontFile } from './fonts';
import { joinSets } from './join';
import { openPool } from './pool';
import { type SheetFigures, writeBundle } from './write';

/** Names the room in the log if it is too heavy for phones. All numbers are megabytes. */
function checkWeight(bundle: string, figures: SheetFigures[]): void {
  const megabytes = (sheets: SheetFigures[]) => sheets.reduce((sum, { bytes }) => sum + bytes, 0) / 1e6;
  // "as found": what the room shows before any work.
  const toOpen = megabytes(figures.filter(({ need }) => need === 'as found'));
  const whole = megabytes(figures);
  const unpacked = figures.reduce((sum, { pixels }) => sum + pixels * 4, 0) / 1e6;
  if (toOpen <= 0.7 && whole <= 2 && unpacked <= 64) return;
  console.log(
    `${bundle} is too heavy for phones: ${toOpen.toFixed(2)} MB to open, ${whole.toFixed(2)} in all, ${unpacked.toFixed(0)} unpacked`,
  );
}

/** What a new player needs in the first hour. Once these are drawn, the game can be played. */
const FIRST_HOUR = ['fader', 'people', 'resources', 'room-officeFrontYard', 'room-officeStudio'];

export async function makeArt(output: string, cache: string, onFirstHour = () => {}): Promise<void> {
  const started = Date.now();
  const sets = joinSets(await bundleSets());
  const isFirst = ({ bundle }: { bundle: string }) => FIRST_HOUR.includes(bundle);
  const pool = openPool([await fontFile(join(cache, 'fonts'))]);
  let sheets = 0;

  async function make(some: typeof sets) {
    const pictures = await drawPictures(some, cache, pool);
    const write = async (set: (typeof sets)[number]) => {
      const figures = await writeBundle(set, pictures.get(set.bundle)!, output, pool);
      if (set.bundle.startsWith('room-')) checkWeight(set.bundle, figures);
      sheets += figures.length;
    };
    await Promise.all(some.map(write));
    return pictures;
  }

  try {
    const pictures = await make(sets.filter(isFirst));
    await writeFirstSight(pictures.get('fader')!, output);
    await writeHomeIcon(join(output, '../icon.svg'), output);
    onFirstHour();
    await make(sets.filter((set) => !isFirst(set)));
    const amount = sets.reduce((sum, set) => sum + Object.keys(set.pictures).length, 0);
    const seconds = ((Date.now() - started) / 1000).toFixed(1);
    console.log(`Art: ${amount} pictures on ${sheets} sheets in ${seconds} s`);
  } finally {
    pool.close();
  }
}
