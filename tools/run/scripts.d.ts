// Types of what TypeScript imports from the `.mjs` files in this folder. They apply to imports whose path
// contains "run/".

declare module '*/run/capacity.mjs' {
  /** How many workers there is room for: one for each core, if each can have this many gigabytes. */
  export function countWorkers(gigabytes: number): number;
}

declare module '*/run/chromium.mjs' {
  /**
   * Returns the path of Chromium: the one in the environment variable CHROMIUM, or one that is installed. If
   * there is none, installs it, and ends the program if that fails.
   */
  export function findChromium(): string;
}

declare module '*/run/content.mjs' {
  import type { ChildProcess } from 'node:child_process';

  /** Tells a program that was started with a channel whether the pictures are there, once that is known. */
  export function tellOfContent(child: ChildProcess, content: Promise<unknown>): void;

  /**
   * Resolves when the program that started this one has drawn the pictures. Fails if they can't be made.
   * Resolves at once if this program was started without a channel, as it then has to draw them itself.
   */
  export function contentOfStarter(): Promise<void>;
}

declare module '*/run/setup.mjs' {
  /** Draws the pictures and sounds whose recipes changed; they are never committed. */
  export function makeContent(): void;

  /** Installed commands, as scripts for Node.js. Windows can't start the links that npm makes. */
  export const commands: Readonly<Record<'biome' | 'tsc' | 'vitest', string>>;

  /** Returns whether Vite runs on this version of Node.js. `engines` in package.json says the same. */
  export function isNodeFit(version: string): boolean;

  interface Package {
    version?: string;
    integrity?: string;
    optional?: boolean;
    os?: string[];
    cpu?: string[];
    libc?: string[];
  }

  /**
   * Returns whether everything that the lock file wants is installed. Optional packages may belong to other
   * systems. The folder may, too: somebody has copied it, or shares it with a container or with Windows.
   */
  export function isInstalled(
    wanted: Readonly<Record<string, Package>>,
    found: Readonly<Record<string, Package>>,
    system?: { os: string; cpu: string; libc: string },
  ): boolean;
}
