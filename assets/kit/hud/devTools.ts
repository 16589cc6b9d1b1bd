import type { Node } from '@quorvane/stage';
import type { ConsoleLauncher } from '#scripts/common/DevConsoleState';

interface DevTools {
  /** The room's settings button gives this launcher its console. */
  room(): ConsoleLauncher;
  board(): Node;
  diceBoard(): Node;
}

/** Functions that create the buttons to the developers' console. Only `npm run dev` adds them. */
export const devTools: Partial<DevTools> = {};
