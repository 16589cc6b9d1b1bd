import type { Node } from '@quorvane/stage';
import type { ConsoleLauncher } from '#scripts/common/DevConsoleState';

interface DevTools {
  /** This launcher gets its console from the settings button. */
  room(): ConsoleLauncher;
  board(): Node;
}

/** Functions that create the buttons to the developers' console. Only `npm run dev` adds them. */
export const devTools: Partial<DevTools> = {};
