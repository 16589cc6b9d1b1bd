import type { WindowComponent } from '@quorvane/playrig';
import type { config } from '#scripts/configs/config';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { PlayerLevelWindowLayoutComponent } from '../../windows/awards/PlayerLevelWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ShowPlayerLevelWindowActionOptions extends BaseWindowActionOptions {
  config: Pick<typeof config, 'general'>;
  userStorage: Pick<UserStorage, 'checkInventoryMergeItems' | 'getParam' | 'getResource'>;
}

/** Shows how far it is to the next level, and what that will pay. */
export class ShowPlayerLevelWindowAction extends BaseWindowAction<ShowPlayerLevelWindowActionOptions> {
  protected override _configureWindow(window: WindowComponent): void {
    // Only repairs the inventory's slots in the player's record; the window doesn't show them.
    this.options.userStorage.checkInventoryMergeItems();
    this._updateContent(window.getLayout('content', PlayerLevelWindowLayoutComponent));
  }

  protected _updateContent(layout: PlayerLevelWindowLayoutComponent | null): void {
    const { config, userStorage } = this.options;
    const { experienceLevels, resources } = config.general;
    const currentLevel = userStorage.getResource(Number(resources['experienceLevel']));
    const points = userStorage.getResource(Number(resources['experiencePoint']));
    const need = userStorage.getParam<number>('needExperiencePointsForNextLevel') || false;
    layout?.setContent({
      currentLevel,
      haveExperiencePointsForNextLevel:
        points - (userStorage.getParam<number>('experiencePointsBeforeNewLevel') ?? 0),
      needExperiencePointsForNextLevel: need,
      isMaxLevel: need === false,
      rewardConfig: experienceLevels[currentLevel]?.reward ?? [],
    });
  }
}
