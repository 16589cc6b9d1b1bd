import type { Node, Vec2 } from '@quorvane/stage';
import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';

/**
 * Events by which the story makes characters talk, on the stage's `globalEvents`. The comments also name the
 * arguments; their types are in `eventMap.ts`.
 */
export const DialogEvents = {
  /** Plays the dialog of a `DialogRequest`. */
  EXECUTE: 'executeDialog',
  /** Does the same as a tap on the dialog. */
  CLICK: 'dialogManager: click',
  /** Ends the dialog, unless it is unskippable. */
  SKIP: 'dialogManager: skip',
  /** From now on, a tap anywhere leads to the next line. */
  ENABLE_CLICKS: 'dialogManager: enableClicks',
  /** From now on, only a tap on what the story points at leads to the next line. */
  DISABLE_CLICKS: 'dialogManager: disableClicks',
  /** Draws the dialog above or below the windows: its render group. */
  SET_GROUP: 'dialogManager: setGroup',
  SHOW_BACKDROP: 'maskedBackgroundAppear',
  HIDE_BACKDROP: 'maskedBackgroundDisappear',
  /**
   * Hides characters in the room while a dialog or window shows them: their names, and what shows them. An
   * empty list brings them back.
   */
  SET_CAST: 'dialogManager: setCast',
  /** Cuts a hole into the backdrop: a `MaskArea`, and whether it opens at once. Not sent yet. */
  SET_MASK: 'setMask',
  /** Closes the hole in the backdrop. Not sent yet. */
  CLOSE_MASK: 'maskDisappear',
  /** Puts nodes that the story has raised above the dialog back into their places. */
  HIDE_NODES: 'tutorial:hideNodes',
  /** Shows a pointer or removes all, as a `PointerRequest` says. */
  SHOW_POINTER: 'showDialogPointer',
  /** Ends the hint that shows how furniture is moved. Not sent yet. */
  HIDE_MOVING_HINT: 'hideMoveFurnitureHint',
} as const;

export interface DialogRequest {
  dialogName: string;
  /** Called once: when the dialog is over, or at once if it is empty or was played in this scene before. */
  cb?: () => void;
  /** Gets the index of the row to which a tap has led. */
  stepCb?: (step: number) => void;
  /** Gets the number of the line that is fully shown, from 1. */
  onTextEnd?: (line: number) => void;
  /** Only a tap on what the story points at leads to the next line. */
  withTarget?: boolean;
  isUnskippable?: boolean;
  /** Size of the speech bubble, instead of its own. */
  width?: number;
  height?: number;
  /** The side of the usual bubble at which a smaller one stands: 0 left, 1 right, 2 bottom, 3 top. */
  anchor?: number;
  /** Shows only the characters, without a speech bubble. */
  noDialog?: boolean;
}

/** A row in the table of the story's dialogs. */
export interface DialogLine {
  /** The dialog's name, on its first row only. */
  Conversation?: string;
  /** The locale key of the text. */
  Dialog_ID: string;
  /** Who stands there, and in which mood: "Doravi_happy". */
  Left?: string;
  Right?: string;
  TalkingCharacter?: DialogCharacter | '';
  /** An event that is sent when a tap has led to this row. */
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
  /** In design units from the middle of the screen, like `toPosition`. */
  position?: Vec2;
  /** The pointer stays at this node, which moves when the phone is turned. */
  target?: Node;
  /** The pointer moves there over and over. */
  toPosition?: Vec2;
  /** Seconds for one move. */
  duration?: number;
}

/** What the dialogs need from the backdrop behind them. */
export interface DialogBackdrop {
  /** The characters wait until this is true. */
  readonly isReady: boolean;
}
