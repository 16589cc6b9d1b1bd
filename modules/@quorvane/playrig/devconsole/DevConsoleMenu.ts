import type { DevConsoleCommand } from './DevConsoleCommand';

/** A row: a way into a menu, something to do, or only something to read. */
export interface DevConsoleItem {
  title?: string;
  items?: DevConsoleMenu | DevConsoleMenuGenerator;
  command?: DevConsoleCommand;
  /** The panel goes before the command begins, or when it is done. */
  closeBefore?: boolean;
  closeAfter?: boolean;
}

/** In the order of the rows. Keys become parts of a path, so none holds a "/". */
export type DevConsoleMenu = Readonly<Record<string, DevConsoleItem>> | readonly DevConsoleItem[];

/** Writes its menu anew each time it is looked at. */
export class DevConsoleMenuGenerator {
  generate(): DevConsoleMenu {
    return {};
  }
}
