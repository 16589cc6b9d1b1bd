import type { EventKey, PlainRecord } from '@quorvane/corebits';
import type { Prefab } from '@quorvane/stage';

/** One control's entry in a window's table; each kind of control reads further options of its own. */
export interface ControlOptions extends PlainRecord {
  prefab?: Prefab | string;
  width?: number;
  height?: number;
  active?: boolean;
  /** Maps events of the control to events of the window. */
  events?: Readonly<Record<string, EventKey>>;
}

export interface ButtonOptions extends ControlOptions {
  /** A text key. The game's own buttons also accept a list with the key and its values. */
  label?: string | readonly unknown[];
  icon?: { prefab: Prefab | string; key: string };
  /** The name of one of the button's looks. */
  style?: string;
}
