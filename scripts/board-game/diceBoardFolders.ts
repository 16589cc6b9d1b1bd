import type { EventGameContext } from '#scripts/art-gallery/EventGameContext';
import { service } from '#scripts/common/services';
import type { DiceBoardEvent } from './DiceBoardEvent';

declare module '#scripts/common/services' {
  interface Services {
    BoardEventGameContext: EventGameContext<DiceBoardEvent>;
  }
}

/** Returns the folders of the bundle that the scene needs, without those of other seasons. */
export function diceBoardFolders(): string[] {
  const season = service('BoardEventGameContext').getGame()?.getConfig().resourcesBundle;
  return ['prefabs', 'sprites', 'spines', ...(season ? [season] : [])].map((name) => `board-game/${name}`);
}
