import type { Script } from './talk';

const files = import.meta.glob<Script>('../*.ts', { eager: true, import: 'default' });

/** By the name of the file, which is the room's. A new file joins them by itself. */
export const scripts: Readonly<Record<string, Script>> = Object.fromEntries(
  Object.entries(files).map(([file, script]) => [file.replace(/^.*\/|\.ts$/g, ''), script]),
);
