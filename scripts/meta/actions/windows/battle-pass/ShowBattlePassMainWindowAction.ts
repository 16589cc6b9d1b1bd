import { WindowComponent } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import type { ResourceChange } from '#scripts/legacy/components/saved-data/ResourceChange';
import { isStoreThere } from '#scripts/legacy/components/shop/products';
import {
  BattlePassMainWindowLayoutComponent,
  type BattlePassTab,
} from '../../../windows/battle-pass/BattlePassMainWindowLayoutComponent';
import { BattlePassRewardComponent } from '../../../windows/battle-pass/BattlePassRewardComponent';
import { BattlePassSafeComponent } from '../../../windows/battle-pass/BattlePassSafeComponent';
import { onePress } from '../onePress';
import type { BattlePassTabPresenter } from './BattlePassTabPresenter';
import {
  ShowBattlePassWindowAction,
  type ShowBattlePassWindowActionOptions,
} from './ShowBattlePassWindowAction';

export interface ShowBattlePassMainWindowActionOptions extends ShowBattlePassWindowActionOptions {
  /** The tab that is shown first. If omitted, `chooseTab` decides. */
  tab?: BattlePassTab;
  /** Index of the level to which the rewards scroll at first. */
  scrollTo?: number;
  presenters: Readonly<Record<BattlePassTab, BattlePassTabPresenter>>;
}

/** Shows a battle pass with its rewards and its tasks. The open window follows the player's level in it. */
export class ShowBattlePassMainWindowAction extends ShowBattlePassWindowAction<ShowBattlePassMainWindowActionOptions> {
  /**
   * Emitted by a tab. Until each lock is undone, the player can't close the window, change tabs, or open the
   * offer or the information about the pass.
   */
  static readonly LOCK_WINDOW = Symbol('ShowBattlePassMainWindowAction.LOCK_WINDOW');
  static readonly UNLOCK_WINDOW = Symbol('ShowBattlePassMainWindowAction.UNLOCK_WINDOW');
  static readonly CALLER_SHOW_INFO_WINDOW = Symbol('ShowBattlePassMainWindowAction.CALLER_SHOW_INFO_WINDOW');
  static readonly CALLER_SHOW_OFFER_WINDOW = Symbol(
    'ShowBattlePassMainWindowAction.CALLER_SHOW_OFFER_WINDOW',
  );

  private firstTab: BattlePassTab = 'rewards';
  private layout: BattlePassMainWindowLayoutComponent | null = null;
  private tab: BattlePassTab | '' = '';
  private locks = 0;
  private isClosing = false;
  /** Runs the action that `caller` has for the slot. Further taps are ignored until it has ended. */
  private readonly runSlot = onePress((slot: symbol) =>
    this.caller?.run(slot, { eventGameName: this._event.eventName }),
  );

  protected override _getWindowKey(): string {
    return this._event.getConfig().mainWindow ?? '';
  }

  protected override _prepareWindow(window: WindowComponent): void {
    super._prepareWindow(window);
    window.events.on(WindowComponent.EVENT_CLOSE, () => this.close(window));
  }

  protected override _configureWindow(window: WindowComponent): void {
    const { LOCK_WINDOW, UNLOCK_WINDOW, CALLER_SHOW_INFO_WINDOW } = ShowBattlePassMainWindowAction;
    const { EVENT_INFO_CLICK, EVENT_BUY_CLICK, EVENT_OPEN_TAB_CLICK } = BattlePassMainWindowLayoutComponent;
    const { presenters, scrollTo, tab = this.chooseTab() } = this.options;
    this.firstTab = tab;
    const { events } = window;
    this.layout = window.getLayout('content', BattlePassMainWindowLayoutComponent);
    for (const presenter of Object.values(presenters)) {
      presenter.configure({ window, battlePassEventGameName: this._event.eventName, scrollTo });
    }
    events.on(WindowComponent.EVENT_SHOW, () => this.refresh());
    this.updateWithStore(window).catch(reportError);
    const whenFree = (event: symbol, act: (data: never) => unknown): void => {
      events.on(event, (data: never) => (this.locks > 0 ? undefined : act(data)));
    };
    for (const event of [
      BattlePassRewardComponent.EVENT_RECEIVE_LOCKED,
      EVENT_BUY_CLICK,
      BattlePassSafeComponent.EVENT_BUY_CLICK,
    ]) {
      whenFree(event, () => this.runSlot(ShowBattlePassMainWindowAction.CALLER_SHOW_OFFER_WINDOW));
    }
    whenFree(EVENT_INFO_CLICK, () => this.runSlot(CALLER_SHOW_INFO_WINDOW));
    whenFree(EVENT_OPEN_TAB_CLICK, (tab: BattlePassTab) => this.showTab(tab));
    events.on(LOCK_WINDOW, () => this.lock(1));
    events.on(UNLOCK_WINDOW, () => this.lock(-1));
    globalEvents.on(GameEvents.RESOURCE, this.onResourceChange, this);
    globalEvents.on(InterfaceEvents.OFFER_PURCHASED, () => this.onPurchase(window), this);
    // `close` isn't called when the game closes all windows at once, as `EVENT_CLOSE` doesn't come then.
    window.node.whenDestroyed(() => this.release());
  }

  /** The buttons that sell the pass show a spinner until the store's products are known. */
  private async updateWithStore({ node }: WindowComponent): Promise<void> {
    if (isStoreThere()) return;
    await service('PaymentHelper').catchUp();
    // Without products nothing has changed, and a refresh would scroll the rewards back.
    if (isStoreThere() && node.isValid && this.tab !== '') this.refresh();
  }

  /** Chooses the rewards when one of them can be taken, or when the pass has no tasks. */
  private chooseTab(): BattlePassTab {
    const { rewards = [], tasksConfig } = this._event.getConfig();
    const canTake = rewards.some(
      ({ default: free, extra }, index) =>
        (free && this._event.isRewardAvailable(index)) ||
        (extra && this._event.isRewardAvailable(index, true)),
    );
    return canTake || !tasksConfig ? 'rewards' : 'tasks';
  }

  private onResourceChange({ resourceId }: ResourceChange): void {
    if (resourceId === this._event.getConfig().levelResourceType) this.refresh();
  }

  /** The pass may come late, when its offer has long been closed. Under an offer, `EVENT_SHOW` follows. */
  private onPurchase(window: WindowComponent): void {
    if (this.tab !== '' && this._windowManager.getCurrentWindow() === window) this.refresh();
  }

  private refresh(): void {
    this.showTab(this.tab || this.firstTab);
  }

  private showTab(name: BattlePassTab): void {
    for (const [key, presenter] of Object.entries(this.options.presenters)) {
      if (key === name) presenter.show();
      else presenter.hide();
    }
    this.tab = name;
    this.updateMain();
  }

  private updateMain(): void {
    const event = this._event;
    const { timeLeftForEnd } = event;
    this.layout?.setContent({
      hasBattlePass: event.hasBattlePass(),
      battlePassDateEnd: timeLeftForEnd === false ? undefined : new Date(Date.now() + timeLeftForEnd),
      offerIsAvailable: event.isOfferAvailable(),
      activeTab: this.tab,
      level: event.getLevel(),
      progress: event.getNextLevelProgress(),
    });
  }

  private lock(change: 1 | -1): void {
    this.locks += change;
    globalEvents.emit(InterfaceEvents.HOT_KEYS_DISABLED, this.locks > 0);
  }

  /** Closes the window, unless it is locked. */
  private close(window: WindowComponent): void {
    if (this.isClosing || this.locks > 0) return;
    this.isClosing = true;
    this.release();
    this.closeWindow(window).catch(reportError);
  }

  private release(): void {
    globalEvents.offOwner(this);
    if (this.locks > 0) globalEvents.emit(InterfaceEvents.HOT_KEYS_DISABLED, false);
    this.locks = 0;
  }
}
