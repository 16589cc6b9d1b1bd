import type { WindowTable } from '@quorvane/playrig';
import { WINDOWS } from '../constants/WindowConstants';
import { WindowConfig } from './WindowConfig';

const { CONNECTION_ERROR, MANY_TABS, TECH_ISSUES, TERMS_WINDOW, USER_DATA_SELECTION } = WINDOWS;
const early = [
  'wood',
  'woodSmall',
  'woodAdaptive',
  'woodMedium',
  CONNECTION_ERROR,
  MANY_TABS,
  TECH_ISSUES,
  TERMS_WINDOW,
  USER_DATA_SELECTION,
] as const;

/** Windows that can open before the player's record is loaded. Their parents have to be listed, too. */
export const WindowPreloaderConfig: WindowTable = Object.fromEntries(
  early.map((key) => [key, WindowConfig[key]]),
);
