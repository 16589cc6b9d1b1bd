import { mkdirSync } from 'node:fs';
import { afterEach } from 'vitest';
import { openPages } from './page';

const FOLDER = '.cache/failed';

/** Shows what stood on the screen when a test failed. */
afterEach(async ({ task }) => {
  if (task.result?.state !== 'fail') return;
  mkdirSync(FOLDER, { recursive: true });
  const name = task.name.replace(/[^\w]+/g, '-');
  for (const [index, page] of openPages().entries()) {
    const path = `${FOLDER}/${name}-${index}.png`;
    await page.screenshot({ path }).then(
      () => console.error(`What stood on the screen: ${path}`),
      (error) => console.error(`No photo of "${task.name}"`, error),
    );
  }
});
