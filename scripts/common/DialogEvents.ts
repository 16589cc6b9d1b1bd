import type { Vec2 } from '@quorvane/stage';
import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';

/** How the story lets characters talk, on the stage's `globalEvents`. */
export const DialogEvents = {
  /** A `DialogRequest`. */
  EXECUTE: 'executeDialog',
  // The blanks belong to the names.
  CLICK: 'dialogManager: click',
  SKIP: 'dialogManager: skip',
  /** Whether a tap anywhere leads on. */
  ENABLE_CLICKS: 'dialogManager: enableClicks',
  DISABLE_CLICKS: 'dialogManager: disableClicks',
  /** Render group in which the dialog is drawn. */
  SET_GROUP: 'dialogManager: setGroup',
  SHOW_BACKDROP: 'maskedBackgroundAppear',
  HIDE_BACKDROP: 'maskedBackgroundDisappear',
  /** The names of all who take part in a talk; nobody when it is over. */
  SET_CAST: 'dialogManager: setCast',
  /** A `MaskArea`, whether it opens at once. */
  SET_MASK: 'setMask',
  CLOSE_MASK: 'maskDisappear',
  /** What a tutorial has lifted goes back to its place. */
  HIDE_NODES: 'tutorial:hideNodes',
  /** A `PointerRequest`. */
  SHOW_POINTER: 'showDialogPointer',
  /** The player has seen how furniture is moved. */
  HIDE_MOVING_HINT: 'hideMoveFurnitureHint',
} as const;

export interface DialogRequest {
  dialogName: string;
  /** Once, when the dialog is over; at once when there is nothing to say. */
  cb?: () => void;
  /** Gets the index of the row to which a tap has led. */
  stepCb?: (step: number) => void;
  /** Gets the number of the line that is fully shown, from 1. */
  onTextEnd?: (line: number) => void;
  /** Taps anywhere don't lead on. */
  withTarget?: boolean;
  isUnskippable?: boolean;
  /** Of the speech bubble; its own ones otherwise. */
  width?: number;
  height?: number;
  /** The side of the usual bubble at which a smaller one stands: 0 left, 1 right, 2 bottom, 3 top. */
  anchor?: number;
  /** Only the characters are seen. */
  noDialog?: boolean;
}

/** A row of the table in which the story's dialogs stand. */
export interface DialogLine {
  /** The dialog's name, on its first row only. */
  Conversation?: string;
  /** The key of the words. */
  Dialog_ID: string;
  /** Who stands there, and in which mood: "Doravi_happy". */
  Left?: string;
  Right?: string;
  TalkingCharacter?: DialogCharacter | '';
  /** An event that goes out when a tap has led here. */
  TriggerID?: string;
}

export interface MaskArea {
  x: number;
  y: number;
  width: number;
  height: number;
  type?: 'rect' | 'ellipse';
}

export interface PointerRequest {
  /** False takes all pointers away. */
  state: boolean;
  position?: Vec2;
  /** The pointer moves there over and over. */
  toPosition?: Vec2;
  /** Seconds for one move. */
  duration?: number;
}

/** What the player of dialogs asks of the backdrop behind them. */
export interface DialogBackdrop {
  /** The characters wait for it. */
  readonly isReady: boolean;
}
