declare module '*/run/chromium.mjs' {
  /** The browser's path; ends the program when there is none. */
  export function findChromium(): string;
}
