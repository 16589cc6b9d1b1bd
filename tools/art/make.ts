import { join } from 'node:path';
import { bundleSets } from './bundles';
import { drawPictures } from './draw';
import { fontFiles } from './fonts';
import { joinSets } from './join';
import { openPool } from './pool';
import { writeBundle } from './write';

export async function makeArt(output: string, cache: string): Promise<void> {
  const started = Date.now();
  const sets = joinSets(await bundleSets());
  const pool = openPool(fontFiles(join(cache, 'fonts')));
  try {
    const pictures = await drawPictures(sets, cache, pool);
    const sheets = await Promise.all(
      sets.map((set) => writeBundle(set, pictures.get(set.bundle)!, output, pool)),
    );
    const amount = sets.reduce((sum, set) => sum + Object.keys(set.pictures).length, 0);
    const seconds = ((Date.now() - started) / 1000).toFixed(1);
    console.log(`Art: ${amount} pictures on ${sheets.reduce((a, b) => a + b, 0)} sheets in ${seconds} s`);
  } finally {
    pool.close();
  }
}
