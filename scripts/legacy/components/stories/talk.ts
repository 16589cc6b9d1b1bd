import { DialogEvents } from '#scripts/common/DialogEvents';
import { ask } from '../../../common/ask';
import type { DialogRequest } from '../../../common/DialogEvents';
import type { Cue } from './Story';

export interface TalkOptions extends Omit<DialogRequest, 'dialogName' | 'cb' | 'stepCb' | 'onTextEnd'> {
  /**
   * Run when a tap leads to a row, counted from 0: with 1, when the second line begins. A player who skips
   * the dialog never gets there, so the scene must repeat after the dialog what has to happen anyway.
   */
  rows?: Readonly<Record<number, Cue>>;
  /** Run when a line is fully shown, counted from 1. */
  lines?: Readonly<Record<number, Cue>>;
}

/** Plays a dialog and waits until it is over. */
export const talk =
  (dialogName: string, { rows, lines, ...options }: TalkOptions = {}): Cue =>
  () =>
    ask(DialogEvents.EXECUTE, (cb) => [
      {
        ...options,
        dialogName,
        cb,
        ...(rows && { stepCb: (row: number) => rows[row]?.() }),
        ...(lines && { onTextEnd: (line: number) => lines[line]?.() }),
      } satisfies DialogRequest,
    ]);
