import type { Node } from '@quorvane/stage';
import type { ConsoleLauncher } from '#scripts/common/DevConsoleState';

interface DevTools {
  /** This launcher gets its console from the settings button. */
  room(): ConsoleLauncher;
  board(): Node;
}

/** An empty place beside the settings. Only `npm run dev` fills it. */
export const devTools: Partial<DevTools> = {};
