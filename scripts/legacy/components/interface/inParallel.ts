import { reportError } from '@quorvane/stage';

export type Done = () => void;
export type Work = (done: Done) => void;

/**
 * Starts all of them. `done` follows the last one, at once if none takes time. One that fails counts as done.
 */
export function inParallel(works: readonly Work[], done: Done): void {
  let left = works.length;
  if (left === 0) {
    done();
    return;
  }
  for (const work of works) {
    let isOver = false;
    const finish = (): void => {
      if (isOver) return;
      isOver = true;
      left--;
      if (left === 0) done();
    };
    try {
      work(finish);
    } catch (error) {
      reportError(error);
      finish();
    }
  }
}
