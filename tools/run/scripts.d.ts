declare module '*/run/chromium.mjs' {
  /** The browser's path; ends the program when there is none. */
  export function findChromium(): string;
}

declare module '*/run/content.mjs' {
  import type { ChildProcess } from 'node:child_process';

  export function tellOfContent(child: ChildProcess, content: Promise<unknown>): void;

  /** Fails if the pictures won't come. */
  export function contentOfStarter(): Promise<void>;
}

declare module '*/run/setup.mjs' {
  /** Draws the pictures and sounds whose recipes changed. */
  export function makeContent(): void;

  /** Installed commands as scripts for Node.js. */
  export const commands: Readonly<Record<'biome' | 'tsc' | 'vitest', string>>;

  /** Returns whether this version of Node.js can build the page. */
  export function isNodeFit(version: string): boolean;

  interface Package {
    version?: string;
    integrity?: string;
    optional?: boolean;
  }

  /** Returns whether everything that a lock file wants has been found. */
  export function isInstalled(
    wanted: Readonly<Record<string, Package>>,
    found: Readonly<Record<string, Package>>,
  ): boolean;
}
