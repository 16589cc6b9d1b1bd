import { ask } from '#scripts/common/ask';
import type { DialogRequest } from '#scripts/common/DialogEvents';
import { DialogEvents } from '#scripts/common/DialogEvents';
import type { Cue } from './Story';

export interface TalkOptions extends Omit<DialogRequest, 'dialogName' | 'cb' | 'stepCb' | 'onTextEnd'> {
  /**
   * Cues by the number of the line with which they begin; the first line has none. A player who skips the
   * dialog never gets there, so the scene must repeat after the dialog what has to happen anyway.
   */
  fromLine?: Readonly<Record<number, Cue>>;
  /** Cues by the number of the line that has to be fully shown first. */
  afterLine?: Readonly<Record<number, Cue>>;
}

/** Plays a dialog and waits until it is over. */
export const talk =
  (dialogName: string, { fromLine, afterLine, ...options }: TalkOptions = {}): Cue =>
  () =>
    ask(DialogEvents.EXECUTE, (cb) => [
      {
        ...options,
        dialogName,
        cb,
        // Counted from 0.
        ...(fromLine && { stepCb: (row: number) => fromLine[row + 1]?.() }),
        ...(afterLine && { onTextEnd: (line: number) => afterLine[line]?.() }),
      } satisfies DialogRequest,
    ]);
