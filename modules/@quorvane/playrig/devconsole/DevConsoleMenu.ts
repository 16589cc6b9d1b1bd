import type { DevConsoleCommand } from './DevConsoleCommand';

/** A row that opens a menu, runs a command or only shows text. */
export interface DevConsoleItem {
  title?: string;
  items?: DevConsoleMenu | DevConsoleMenuGenerator;
  command?: DevConsoleCommand;
  /** Whether the panel closes before the command begins. */
  closeBefore?: boolean;
  /** Whether the panel closes when the command is done. */
  closeAfter?: boolean;
}

/** Rows in their order. Keys become parts of a path, so they can't contain "/". */
export type DevConsoleMenu = Readonly<Record<string, DevConsoleItem>> | readonly DevConsoleItem[];

/** Base of the menus that are generated anew each time they are needed. */
export class DevConsoleMenuGenerator {
  generate(): DevConsoleMenu {
    return {};
  }
}
