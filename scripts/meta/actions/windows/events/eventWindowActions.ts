import { WindowComponent } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { opensDuring } from '#scripts/common/opensDuring';
import { Rewards } from '#scripts/configs/general/Rewards';
import type { RewardManager } from '#scripts/reward-manager/RewardManager';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { EventGame } from '../../../modules/events/EventGame';
import type { EventGameManager } from '../../../modules/events/EventGameManager';
import { DefaultEventLayoutComponent } from '../../../windows/events/DefaultEventLayoutComponent';
import { EventTeaserWindowLayoutComponent } from '../../../windows/events/EventTeaserWindowLayoutComponent';
import { EventStartWithTimerLayoutComponent } from '../../../windows/events/EventWordsLayoutComponent';
import { MergeItemEventProgressWindowLayoutComponent } from '../../../windows/events/MergeItemEventProgressWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { onePress } from '../onePress';

export interface EventWindowActionOptions extends BaseWindowActionOptions {
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  eventName: string;
}

/** A window about one event, which is looked up only when it is needed. */
export class EventWindowAction<
  Options extends EventWindowActionOptions = EventWindowActionOptions,
> extends BaseWindowAction<Options> {
  protected get eventGame(): EventGame | null {
    return this.options.eventGameManager.getEventByName(this.options.eventName);
  }
}

export interface DefaultEventWindowActionOptions extends EventWindowActionOptions {
  /** Passed on to the window's layout, such as `isLevelUp`. */
  eventOptions?: object;
}

/** The main window of an event. */
export class DefaultEventWindowAction extends EventWindowAction<DefaultEventWindowActionOptions> {
  static readonly CALLER_EVENT_INFO = DefaultEventLayoutComponent.EVENT_INFO;
  static readonly CALLER_EVENT_PLAY = DefaultEventLayoutComponent.PLAY_MERGE;

  protected override _configureWindow(window: WindowComponent): void {
    const { CALLER_EVENT_INFO, CALLER_EVENT_PLAY } = DefaultEventWindowAction;
    window
      .getLayout('content', DefaultEventLayoutComponent)
      ?.setContent(this.eventGame, this.options.eventOptions);
    // The checks open this window, too: when its event begins and ends.
    window.events.on(DefaultEventLayoutComponent.EVENT_INFO, () =>
      this.caller?.run(CALLER_EVENT_INFO, opensDuring.checks),
    );
    // A second tap may come before the window begins to fade.
    const play = onePress(async () => {
      await this.closeWindow(window);
      await this.caller?.run(CALLER_EVENT_PLAY, { sceneName: SceneName.Merge });
    });
    window.events.on(DefaultEventLayoutComponent.PLAY_MERGE, play);
  }
}

/** Sells the packs of an event one at a time. */
export class EventOfferWindowAction extends EventWindowAction {
  protected override _configureWindow(window: WindowComponent): void {
    window.getLayout('content')?.setContent(this.eventGame);
  }
}

/** Announces an event that hasn't started yet. */
export class ShowEventTeaserWindowAction extends EventWindowAction {
  protected override _configureWindow(window: WindowComponent): void {
    const { eventGame } = this;
    if (eventGame) window.getLayout('content', EventTeaserWindowLayoutComponent)?.setContent({ eventGame });
  }
}

export interface ShowMergeItemEventProgressWindowActionOptions extends EventWindowActionOptions {
  rewardManager: Pick<RewardManager, 'get'>;
}

/** Shows the progress of an event whose goal is a single merge item. */
export class ShowMergeItemEventProgressWindowAction extends EventWindowAction<ShowMergeItemEventProgressWindowActionOptions> {
  static readonly CALLER_SHOW_INFO = 'showInfo';

  protected override _configureWindow(window: WindowComponent): void {
    const { eventGame } = this;
    const layout = window.getLayout('content', MergeItemEventProgressWindowLayoutComponent);
    if (eventGame) layout?.setContent(eventGame);
    const reward = eventGame?.config.completionReward ?? [];
    layout?.setReward(this.options.rewardManager.get({ type: Rewards.Raw, reward }));
    // A second tap may come before the window begins to fade.
    const showInfo = onePress(async () => {
      await this.closeWindow(window);
      // Without a window, the room may have begun its checks.
      await this.caller?.run(ShowMergeItemEventProgressWindowAction.CALLER_SHOW_INFO, opensDuring.checks);
    });
    window.events.on(MergeItemEventProgressWindowLayoutComponent.EVENT_INFO, showInfo);
  }
}

export interface ShowEventStartWithTimerActionOptions extends BaseWindowActionOptions {
  eventGame: Pick<EventGame, 'timeLeftForEnd'>;
}

/** Announces the start of an event, with the time that is left until its end. */
export class ShowEventStartWithTimerAction extends BaseWindowAction<ShowEventStartWithTimerActionOptions> {
  protected override _configureWindow(window: WindowComponent): void {
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'windowAppear');
    window
      .getLayout('content', EventStartWithTimerLayoutComponent)
      ?.setTimer(new Date(Date.now() + (this.options.eventGame.timeLeftForEnd || 0)));
    window.events.on(WindowComponent.EVENT_CLOSE, () => {
      globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'windowClose');
    });
  }
}
