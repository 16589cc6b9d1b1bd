import { DialogEvents } from '#scripts/common/DialogEvents';
import { ask } from '../../../common/ask';
import type { DialogRequest } from '../../../common/DialogEvents';
import type { Cue } from './Story';

export interface TalkOptions extends Omit<DialogRequest, 'dialogName' | 'cb' | 'stepCb' | 'onTextEnd'> {
  /** When a tap leads to a row, counted from 0. Not for rows that the player skips. */
  rows?: Readonly<Record<number, Cue>>;
  /** When a line stands there in full, counted from 1. */
  lines?: Readonly<Record<number, Cue>>;
}

/** Ends with the dialog. */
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
