import { director, globals } from '@quorvane/stage';
import { type GameFlag, GameFlags } from './GameFlags';

const running = new Map<GameFlag, number>();

/** A flag stands until all that has set it is over. With its scene everything is. */
function begin(flag: GameFlag): () => void {
  let isOver = false;
  let forget: (() => void) | undefined;
  const end = (): void => {
    if (isOver) return;
    isOver = true;
    forget?.();
    const others = running.get(flag)! - 1;
    running.set(flag, others);
    globals[flag] = others > 0;
  };
  running.set(flag, (running.get(flag) ?? 0) + 1);
  globals[flag] = true;
  forget = director.scene?.whenDestroyed(end);
  return end;
}

/** Whether anything is still to be finished. */
export function isAnythingUnderWay(...besides: readonly GameFlag[]): boolean {
  return Object.values(GameFlags).some((flag) => globals[flag] && !besides.includes(flag));
}

/** Sets flags on the stage's `globals`, so that none is left standing. */
export const busy = {
  /** While the work runs, however it ends. */
  async during<T>(flag: GameFlag, work: () => T | Promise<T>): Promise<T> {
    const end = begin(flag);
    try {
      return await work();
    } finally {
      end();
    }
  },

  /** For what begins and ends by itself, such as a dialog: call what you get with true and false. */
  switch(flag: GameFlag): (isOn: boolean) => void {
    let end: (() => void) | undefined;
    return (isOn) => {
      end?.();
      end = isOn ? begin(flag) : undefined;
    };
  },
};
