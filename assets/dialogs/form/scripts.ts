import type { Script } from './talk';

const files = import.meta.glob<Script>('../*.ts', { eager: true, import: 'default' });

/** Keyed by file name: a room's name, `events` or `lessons`. A new file is included automatically. */
export const scripts: Readonly<Record<string, Script>> = Object.fromEntries(
  Object.entries(files).map(([file, script]) => [file.replace(/^.*\/|\.ts$/g, ''), script]),
);
