import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, globalEvents, type Node, type ProgressBar, tween, Widget } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { CountdownTimerComponent } from '../../components/CountdownTimerComponent';
import { setShown } from '../../components/helpers/setShown';
import type { LevelProgress } from '../../modules/events/event-games/BattlePassEventGame';

export type BattlePassTab = 'rewards' | 'tasks';

export interface BattlePassMainWindowContent {
  hasBattlePass: boolean;
  battlePassDateEnd?: Date;
  /** The pass can be bought now. */
  offerIsAvailable: boolean;
  /** In practice never empty, as the action shows a tab before it sets this content. */
  activeTab: BattlePassTab | '';
  level?: number;
  /** The progress towards the next level. */
  progress?: LevelProgress;
}

/** The shapes of the window, each with its least ratio of height to width. */
const SHAPES = [
  { shape: 'squareScreen', least: 0.7 },
  { shape: 'default', least: 0.5 },
  { shape: 'longLandscape', least: 0 },
] as const;
/** By shape, the width of the level's bar, and the length of what fills it. */
const BARS = {
  squareScreen: { width: 400, length: 310 },
  default: { width: 400, length: 310 },
  longLandscape: { width: 600, length: 510 },
};
const INACTIVE_OPACITY = 150;

/** The frame around both tabs of a battle pass. */
@component('BattlePassMainWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/BattlePass/BattlePassMainWindowLayoutComponent',
})
export class BattlePassMainWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_INFO_CLICK = Symbol();
  static readonly EVENT_BUY_CLICK = Symbol();
  static readonly EVENT_OPEN_TAB_CLICK = Symbol();

  _buyPassButton: Node | null = null;
  _buyPassButtonLabel: Node | null = null;
  _buyPassButtonSpinner: Node | null = null;
  _hasPassMessage: Node | null = null;
  _timer: CountdownTimerComponent | null = null;
  _tasksTabOn: Node | null = null;
  _tasksTabOff: Node | null = null;
  /** Left out if each look of the tab has a text of its own. */
  _tasksTabLabel: Node | null = null;
  _tasksTabIcon: Node | null = null;
  _rewardsTabOn: Node | null = null;
  _rewardsTabOff: Node | null = null;
  _rewardsTabLabel: Node | null = null;
  _rewardsTabIcon: Node | null = null;
  _expBarNode: Node | null = null;
  _progressBar: ProgressBar | null = null;
  _progressLabel: LocalisedLabel | null = null;
  _levelLabel: LocalisedLabel | null = null;
  #offerIsAvailable = false;

  override setContent(content: BattlePassMainWindowContent): void {
    const { hasBattlePass, battlePassDateEnd, offerIsAvailable, activeTab } = content;
    this.#offerIsAvailable = offerIsAvailable;
    setShown(!hasBattlePass, this._buyPassButton);
    setShown(hasBattlePass, this._hasPassMessage);
    showPrice(this, offerIsAvailable);
    if (battlePassDateEnd) this._timer?.setTargetDate(battlePassDateEnd);
    else setShown(false, this._timer?.node);
    this.#fitBar();
    this.#showProgress(content);
    const isOnRewards = activeTab === 'rewards';
    const { _rewardsTabOn, _rewardsTabOff, _rewardsTabIcon, _rewardsTabLabel } = this;
    showTab(isOnRewards, _rewardsTabOn, _rewardsTabOff, [_rewardsTabIcon, _rewardsTabLabel]);
    const { _tasksTabOn, _tasksTabOff, _tasksTabIcon, _tasksTabLabel } = this;
    showTab(!isOnRewards, _tasksTabOn, _tasksTabOff, [_tasksTabIcon, _tasksTabLabel]);
  }

  handleInfoClick(): void {
    this.tellWindow(BattlePassMainWindowLayoutComponent.EVENT_INFO_CLICK);
  }
  handleBuyClick(): void {
    if (this.#offerIsAvailable) this.tellWindow(BattlePassMainWindowLayoutComponent.EVENT_BUY_CLICK);
  }
  handleTasksTabClick(): void {
    this.selectTasksTab();
  }
  handleRewardsTabClick(): void {
    this.selectRewardsTab();
  }

  selectTasksTab(): void {
    this.#open('tasks');
  }
  selectRewardsTab(): void {
    this.#open('rewards');
  }

  async animatePulseHasPassMessage(): Promise<void> {
    const message = this._hasPassMessage;
    if (!message) return;
    const { scaleX, scaleY } = message;
    const pulse = tween(message)
      .to(0.2, { scaleX: scaleX * 1.2, scaleY: scaleY * 1.2 })
      .to(0.2, { scaleX, scaleY });
    await pulse.start().finished;
  }

  /** Asks the action that has opened the window to show the tab. */
  #open(tab: BattlePassTab): void {
    this.tellWindow(BattlePassMainWindowLayoutComponent.EVENT_OPEN_TAB_CLICK, tab);
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'buttonClick');
  }

  #fitBar(): void {
    const root = this.window?.node;
    if (!this._expBarNode || !this._progressBar || !root) return;
    const share = root.height / root.width;
    const { shape } = SHAPES.find(({ least }) => share >= least) ?? SHAPES[1];
    this._expBarNode.width = BARS[shape].width;
    // It keeps its distance from the window's edge.
    this._expBarNode.getComponent(Widget)?.refresh();
    this._progressBar.totalLength = BARS[shape].length;
  }

  /** The goal is 0 if another event, whose level the pass follows, shows the progress itself. */
  #showProgress({ level, progress }: BattlePassMainWindowContent): void {
    if (level !== undefined) showRaw(this._levelLabel, level);
    if (!progress) return;
    const { value, goal } = progress;
    setShown(goal > 0, this._expBarNode);
    if (this._progressBar) this._progressBar.progress = goal > 0 ? value / goal : 0;
    showRaw(this._progressLabel, `${Math.min(value, goal)} / ${goal}`);
  }
}

/** Shows the price on a button that sells the pass, or a spinner until the store has answered. */
export function showPrice(
  parts: { _buyPassButtonLabel: Node | null; _buyPassButtonSpinner: Node | null },
  offerIsAvailable: boolean,
): void {
  setShown(offerIsAvailable, parts._buyPassButtonLabel);
  setShown(!offerIsAvailable, parts._buyPassButtonSpinner);
}

function showTab(isOpen: boolean, on: Node | null, off: Node | null, marks: readonly (Node | null)[]): void {
  setShown(isOpen, on);
  setShown(!isOpen, off);
  for (const mark of marks) if (mark) mark.opacity = isOpen ? 255 : INACTIVE_OPACITY;
}
