import { director, globals } from '@quorvane/stage';
import { type GameFlag, GameFlags } from './GameFlags';

const running = new Map<GameFlag, number>();

/** Sets a flag until everything that has set it is over, or the scene is gone. */
function begin(flag: GameFlag): () => void {
  let isOver = false;
  let unsubscribe: (() => void) | undefined;
  const end = (): void => {
    if (isOver) return;
    isOver = true;
    unsubscribe?.();
    const others = running.get(flag)! - 1;
    running.set(flag, others);
    globals[flag] = others > 0;
  };
  running.set(flag, (running.get(flag) ?? 0) + 1);
  globals[flag] = true;
  unsubscribe = director.scene?.whenDestroyed(end);
  return end;
}

/** Whether anything is unfinished, apart from the flags in `besides`. */
export function isAnythingUnderWay(...besides: readonly GameFlag[]): boolean {
  return Object.values(GameFlags).some((flag) => globals[flag] && !besides.includes(flag));
}

/** Sets flags on the stage's `globals`, and makes sure that each is cleared again. */
export const busy = {
  /** Sets the flag while the work runs, however it ends. */
  async during<T>(flag: GameFlag, work: () => T | Promise<T>): Promise<T> {
    const end = begin(flag);
    try {
      return await work();
    } finally {
      end();
    }
  },

  /** For what begins and ends by itself, such as a dialog: call the returned function with true and false. */
  switch(flag: GameFlag): (isOn: boolean) => void {
    let end: (() => void) | undefined;
    return (isOn) => {
      end?.();
      end = isOn ? begin(flag) : undefined;
    };
  },
};
