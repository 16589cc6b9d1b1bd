import type { PlainRecord } from '@quorvane/corebits';
import type { Prefab, Vec2 } from '@quorvane/stage';

export interface AudioEffectsPlayer {
  play(sound: unknown): void;
}

/** One layout's entry in a window's table; each kind of layout reads further options of its own. */
export interface LayoutOptions extends PlainRecord {
  /** Without one, the entry creates nothing. */
  prefab?: Prefab | string;
  /** False hides the holder that the layout goes into. */
  active?: boolean;
  /** Whether to show each of the layout's named nodes. */
  nodes?: Readonly<Record<string, boolean>>;
}

/** One entry of the game's window table. */
export interface WindowOptions extends PlainRecord {
  prefab?: Prefab | string;
  /** The entry whose options are the defaults for this one. */
  parent?: string;
  /** Sounds by name: "open" and "close". */
  audio?: PlainRecord;
  audioEffectsPlayer?: AudioEffectsPlayer | null;
  width?: number;
  height?: number;
  anchor?: Vec2;
  /** Shows or hides the button, where the window has one. */
  buttonClose?: boolean;
  /** A tap beside the window closes it. */
  outerClose?: boolean;
  /** Keyed by holder, in the order in which they are created. */
  layouts?: Readonly<Record<string, LayoutOptions>>;
  /** Where a full-screen window's body stands. */
  align?: 'top' | 'center' | 'bottom';
}

export type WindowTable = Readonly<Record<string, WindowOptions>>;

/** Returns a prefab's name for error messages. */
export function nameOf(prefab: Prefab | string | undefined): string {
  return typeof prefab === 'string' ? prefab : prefab?.uuid || prefab?.name || String(prefab);
}
