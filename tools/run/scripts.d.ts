declare module '*/run/chromium.mjs' {
  /** The browser's path; ends the program when there is none. */
  export function findChromium(): string;
}

declare module '*/run/setup.mjs' {
  /** Draws the pictures and sounds whose recipes changed. */
  export function makeContent(): void;
}
