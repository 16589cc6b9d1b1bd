import type { TextKey } from '#assets/locales/TextKey';

/** Texts that the page shows while the game can't. They are written into it in all languages. */
export const pageTextKeys = [
  'turnPhone',
  'noConnectionYet',
  'startFailed',
  'browserTooOld',
  'noGraphics',
] as const satisfies TextKey[];
export type PageTextKey = (typeof pageTextKeys)[number];
