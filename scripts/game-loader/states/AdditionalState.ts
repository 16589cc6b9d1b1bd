import { BaseState } from '#scripts/utils/state-machine/BaseState';
import type { GameLoaderContext } from '../GameLoaderContext';

/** The tutorial step of a player who has not begun it yet. */
const TUTORIAL_NOT_BEGUN = -10;

/** On the first load, prepares the tutorial of a new player and gets the server's time. */
export class AdditionalState extends BaseState<GameLoaderContext> {
  override async enter(): Promise<void> {
    console.debug(this.constructor.name);
    const { isFirstLoad, userStorage } = this.context;
    if (!isFirstLoad || !userStorage.inited) return;
    if ((userStorage.getTutorial() ?? null) === null) userStorage.setTutorial(TUTORIAL_NOT_BEGUN);
  }

  override async exit(): Promise<void> {
    const { isFirstLoad, timerHelper } = this.context;
    if (isFirstLoad) await new Promise<unknown>((resolve) => timerHelper.getActualTime(resolve));
  }
}
