import { type ControlComponent, WindowComponent } from '@quorvane/playrig';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import { localisedLabelOn } from '#scripts/common/LocalisedLabel';
import { cardWindowEvents } from '#scripts/configs/card-collection/cardWindowEvents';
import { HMWindowLayoutComponent } from '#scripts/window-manager/HMWindowLayoutComponent';
import { BaseAttentionIndicator } from '../../../components/attention-indicators/BaseAttentionIndicator';
import { CollectionGameCollectionLayoutComponent } from '../../../windows/collection/CollectionGameCollectionLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';

interface Options extends BaseWindowActionOptions {
  eventGame: CollectionEventGame;
}

/** The album with all its pages. */
export class ShowCollectionGameCollectionsWindowAction extends BaseWindowAction<Options> {
  static readonly EVENT_INFO_CLICK = cardWindowEvents.albumInfo;
  static readonly EVENT_STARS_STORE_CLICK = cardWindowEvents.starStore;
  static readonly EVENT_OPEN_ACCEPT_PRESTIGE_CLICK = cardWindowEvents.moreRewards;
  static readonly CALLER_SHOW_COLLECTION = Symbol(
    'ShowCollectionGameCollectionsWindowAction.SHOW_COLLECTION',
  );
  static readonly CALLER_SHOW_INFO = Symbol('ShowCollectionGameCollectionsWindowAction.SHOW_INFO');
  static readonly CALLER_SHOW_STARS_STORE = Symbol(
    'ShowCollectionGameCollectionsWindowAction.SHOW_STARS_STORE',
  );
  static readonly CALLER_SHOW_ACCEPT_PRESTIGE_WINDOW = Symbol(
    'ShowCollectionGameCollectionsWindowAction.SHOW_ACCEPT_PRESTIGE_WINDOW',
  );

  protected override _configureWindow(window: WindowComponent): void {
    const Action = ShowCollectionGameCollectionsWindowAction;
    const { events } = window;
    const { eventGame } = this.options;
    const layout = window.getLayout('content', HMWindowLayoutComponent);
    if (!layout) return;
    this.fill(layout);
    // Filled again whenever it appears, as the album may have changed in a window above.
    events.on(WindowComponent.EVENT_SHOW, () => this.fill(layout));
    events.on(CollectionGameCollectionLayoutComponent.EVENT_CLICK, (chosen: object) =>
      this.caller?.run(Action.CALLER_SHOW_COLLECTION, chosen),
    );
    events.on(Action.EVENT_INFO_CLICK, () => this.caller?.run(Action.CALLER_SHOW_INFO));
    events.on(Action.EVENT_STARS_STORE_CLICK, () =>
      this.caller?.run(Action.CALLER_SHOW_STARS_STORE, { eventGame }),
    );
    events.on(Action.EVENT_OPEN_ACCEPT_PRESTIGE_CLICK, () =>
      this.caller?.run(Action.CALLER_SHOW_ACCEPT_PRESTIGE_WINDOW, { eventGame }),
    );
  }

  private fill(layout: HMWindowLayoutComponent): void {
    const { eventGame } = this.options;
    const repository = eventGame.getRepository();
    const progress = repository.getProgress();
    const isComplete = progress.isComplete();
    const canBeginAnew = eventGame.isPrestigeAvailable();
    layout.setContent({
      layouts: {
        mainLabel: { title: repository.getCommonName() },
        timer: { targetDate: eventGame.endDate },
        progressBar: { progress: progress.getProgress(), progressNumbers: progress.getProgressNumbers() },
        rewards: { rewards: isComplete ? [] : progress.getReward() },
        collections: repository.getCollections().map((collection) => ({ collection, eventGame })),
      },
      activity: {
        completeLabel: isComplete,
        // In a full album, a trophy takes the place of the rewards.
        completeReward: isComplete,
        rewardsNode: !isComplete,
        hintLabel: !isComplete,
        moreRewards: canBeginAnew,
        progressBar: !canBeginAnew,
      },
    });
    this.showStars(layout);
  }

  private showStars(layout: HMWindowLayoutComponent): void {
    const repository = this.options.eventGame.getRepository();
    const { node } = layout.getItem<ControlComponent>('shopControl');
    localisedLabelOn(node.find('amount'))?.setString('raw', [repository.getDuplicateStarsCount()]);
    node.getComponent(BaseAttentionIndicator)?.showIndicator(repository.canBuySomeStarStoreOffer());
  }
}
