import { WindowComponent } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import type { AnimationManager } from '#scripts/animations/AnimationManager';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { Animations } from '#scripts/configs/constants/Animations';
import { ShowShopWindowAction, type ShowShopWindowActionOptions } from '../../shop/ShowShopWindowAction';

interface Options extends ShowShopWindowActionOptions {
  eventGame: CollectionEventGame;
  animationManager: Pick<AnimationManager, 'run'>;
}

/** The shop in which the player pays with the stars of his duplicate cards. */
export class ShowCollectionGameStarStoreWindowAction extends ShowShopWindowAction<Options> {
  protected override _configureWindow(window: WindowComponent): void {
    super._configureWindow(window);
    const layout = this._layout;
    if (!layout) return;
    const { eventGame, animationManager } = this.options;
    const stars = layout.getItem<LocalisedLabel>('starsCountLabel');
    const showStars = (): void => stars.setFormatData([eventGame.getRepository().getDuplicateStarsCount()]);
    showStars();
    window.events.on(ShowShopWindowAction.EVENT_OFFER_PURCHASED, showStars);
    layout.node.opacity = 0;
    window.events.once(WindowComponent.EVENT_SHOWN, () => {
      animationManager.run(Animations.Show, { target: layout.node }).catch(reportError);
    });
  }
}
