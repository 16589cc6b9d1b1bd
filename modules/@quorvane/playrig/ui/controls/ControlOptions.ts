import type { EventKey, PlainRecord } from '@quorvane/corebits';
import type { Prefab } from '@quorvane/stage';

/** What a window's table says about one control; each kind reads further entries of its own. */
export interface ControlOptions extends PlainRecord {
  prefab?: Prefab | string;
  width?: number;
  height?: number;
  active?: boolean;
  /** Events of the control, and what the window makes of them. */
  events?: Readonly<Record<string, EventKey>>;
}

export interface ButtonOptions extends ControlOptions {
  /** A text key; the game's own buttons also take a list of it and its values. */
  label?: string | readonly unknown[];
  icon?: { prefab: Prefab | string; key: string };
  style?: string;
}
