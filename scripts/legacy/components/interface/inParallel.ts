import { reportError } from '@quorvane/stage';

export type Done = () => void;
export type Work = (done: Done) => void;

/** Starts all works at once, and calls `done` when the last one is over. One that fails counts as over. */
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
