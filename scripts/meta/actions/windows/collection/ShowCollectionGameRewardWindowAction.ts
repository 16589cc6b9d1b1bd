import type { WindowComponent } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import type { CollectionEventGameCollection } from '#scripts/card-collection/album';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import { albumDue, type Due, lostStarsDue, pageDue, restartDue } from '#scripts/card-collection/dues';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { cardWindowEvents } from '#scripts/configs/card-collection/cardWindowEvents';
import type { ResourceId } from '#scripts/configs/general/resourcesEnum';
import { RewardsWindowLayoutComponent } from '../../../windows/rewards/RewardsWindowLayoutComponent';
import { payAndMark } from '../../rewards/payAndMark';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';

interface Options extends BaseWindowActionOptions {
  eventGame: CollectionEventGame;
}

/** Shows what a season owes the player, and pays it when he takes it. */
abstract class ShowCollectionGameRewardWindowAction<
  Given extends Options = Options,
> extends BaseWindowAction<Given> {
  static readonly EVENT_REWARD = cardWindowEvents.claim;

  protected readonly due: Due;

  constructor(options: Given) {
    super(options);
    this.due = this.findDue(options);
  }

  protected abstract findDue(given: Given): Due;

  /** What the window shows besides the rewards. */
  protected getContent(): object {
    return {};
  }

  /** Returns the source of the reward for statistics. */
  protected getSource(window: WindowComponent): string {
    return String(window.key);
  }

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', RewardsWindowLayoutComponent);
    layout?.setContent({ rewards: this.due.rewards, ...this.getContent() });
    window.events.once(ShowCollectionGameRewardWindowAction.EVENT_REWARD, () => this.take(window, layout));
  }

  /** Closes the window even if the payment fails. What wasn't paid stays due. */
  private async take(window: WindowComponent, layout: RewardsWindowLayoutComponent | null): Promise<void> {
    try {
      if (this.due.isDue()) await this.pay(window, layout?._rewardsNode?.children ?? []);
    } finally {
      await this.closeWindow(window);
    }
  }

  private pay(window: WindowComponent, icons: readonly Node[]): Promise<void> {
    const reward = this.due.rewards.map((item, index) => ({
      ...item,
      animatedNode: icons[index],
      isPrioritized: true,
      mergeGameKey: MergeGameKey.Main,
    }));
    const options = { reward, rewardSource: this.getSource(window), hideInterface: false };
    return payAndMark(this._actionManager, options, this.due.mark);
  }
}

interface PageOptions extends Options {
  collection: CollectionEventGameCollection;
}

/** Pays for a page of the album. */
export class ShowCollectionGameCollectionRewardWindowAction extends ShowCollectionGameRewardWindowAction<PageOptions> {
  protected override findDue({ eventGame, collection }: PageOptions): Due {
    return pageDue(eventGame, collection);
  }

  protected override getContent(): object {
    const { eventGame, collection } = this.options;
    return { collection: { eventGame, collection } };
  }

  protected override getSource(window: WindowComponent): string {
    return `${super.getSource(window)}_${this.options.collection.getId()}`;
  }
}

/** Pays for the whole album. */
export class ShowCollectionGameAllCollectionsRewardWindowAction extends ShowCollectionGameRewardWindowAction {
  protected override findDue({ eventGame }: Options): Due {
    return albumDue(eventGame);
  }
}

/** Pays for having restarted the album. */
export class ShowCollectionGamePrestigeStartRewardWindowAction extends ShowCollectionGameRewardWindowAction {
  protected override findDue({ eventGame }: Options): Due {
    return restartDue(eventGame);
  }
}

interface LostRewardsOptions extends Options {
  convertToResource: ResourceId;
}

/** Pays for the spare cards and packs that the player loses when a season ends or the album restarts. */
export class ShowCollectionGameLostRewardsWindowAction extends ShowCollectionGameRewardWindowAction<LostRewardsOptions> {
  protected override findDue({ eventGame, convertToResource }: LostRewardsOptions): Due {
    return lostStarsDue(eventGame, convertToResource);
  }

  protected override getContent(): object {
    const lostStarsCount = this.options.eventGame.getRepository().getStarsForConversion();
    const amount = this.due.rewards[0]?.amount;
    console.log(`[Collection game conversion] ${lostStarsCount} stars converted to ${amount} resource`);
    return { lostStarsCount };
  }
}
