declare module '*/run/chromium.mjs' {
  /** The browser's path; ends the program when there is none. */
  export function findChromium(): string;
}

declare module '*/run/setup.mjs' {
  /** Draws the pictures and sounds whose recipes changed. */
  export function makeContent(): void;

  interface Package {
    version?: string;
    integrity?: string;
    optional?: boolean;
  }

  /** Whether all that a lock file wants is among what was found. */
  export function isInstalled(
    wanted: Readonly<Record<string, Package>>,
    found: Readonly<Record<string, Package>>,
  ): boolean;
}
