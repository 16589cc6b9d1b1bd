import { component, type Node, type ProgressBar } from '@quorvane/stage';
import { eventById } from '#scripts/common/eventById';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { BattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { userStorage } from '../../saved-data/userStorage';
import { BarMotion } from '../BarMotion';
import { resourceInterfaceMetaComponent } from './resourceInterfaceMetaComponent';

/** The progress to the next level. */
interface LevelProgress {
  /** Points since the level began, at most `need`. */
  gathered: number;
  /** 0 at the last level, and before anything has been gathered. */
  need: number;
  /** The last level has been reached. */
  isTop: boolean;
}

/** The player's level, or that of an event, and the progress to the next one. */
@component('experienceResourceInterfaceMetaComponent', {
  menu: 'Ruzid/Main/Items/ExperienceResourceInterfaceMetaComponent',
})
export class experienceResourceInterfaceMetaComponent extends resourceInterfaceMetaComponent {
  progressBar: ProgressBar | null = null;
  /** How far the bar moves in one frame, as a share of its length. */
  progressSpeedForward = 0.02;
  /** Number of the event whose level is shown if `isEvent` is set; 1 is none. */
  event = 1;
  isEvent = false;
  hasBattlePass = false;
  /** Number of the pass, if `hasBattlePass` is set. */
  battlePassEvent = 1;
  /** Seen while the next reward of the pass belongs to a level. */
  levelIcon: Node | null = null;
  /** Seen while the next reward is a safe, as it is from the last level on. */
  safeIcon: Node | null = null;
  progressLabel: LocalisedLabel | null = null;
  readonly #motion = new BarMotion();
  #hasShownBar = false;
  #isAtTop = false;

  override update(): void {
    if (this.progressBar) this.#motion.step(this.progressBar, { forward: this.progressSpeedForward });
  }

  /** Shows the new level only when the bar has reached its new place. */
  override updateState(): void {
    if (!this.node.active) return;
    const event = this.isEvent ? eventById(this.event) : null;
    const levelProgress = this.#readProgress(event);
    const finish = (): void => this.#showLevel(levelProgress, event);
    const { progressBar: bar } = this;
    const share =
      levelProgress.need > 0 ? levelProgress.gathered / levelProgress.need : Number(levelProgress.isTop);
    if (bar && !this.#hasShownBar) bar.progress = share;
    this.#hasShownBar = true;
    if (bar && levelProgress.need > 0 && bar.progress !== share) this.#motion.moveTo(bar, share, finish);
    else {
      this.#motion.stop();
      finish();
    }
  }

  override async onClick(): Promise<void> {
    if (!this.canClick()) return;
    const action = this.isEvent && eventById(this.event)?.config?.progressRoomAction;
    if (!action) {
      await runAction(ACTIONS.SHOW_PLAYER_LEVEL_WINDOW);
      return;
    }
    this._blocked = true;
    await runAction(action);
    this._blocked = false;
  }

  protected override redraw(): void {
    if (this.#isAtTop) this.amountLabel?.setString('maxCounter');
    else super.redraw();
  }

  #readProgress(event: EventGame | null): LevelProgress {
    const [start, next] = this.isEvent
      ? [event?.getParam('pointsBeforeNewLevel'), event?.getParam('pointsNeededForNextLevel')]
      : [
          userStorage.getParam('experiencePointsBeforeNewLevel'),
          userStorage.getParam('needExperiencePointsForNextLevel'),
        ];
    const need = Math.max(0, Number(next) || 0);
    const points = userStorage.getResource(this.resourceExpId) - (Number(start) || 0);
    const isTop = need === 0 && userStorage.getResource(this.resourceId) > 1;
    return { need, gathered: Math.max(0, Math.min(points, need)), isTop };
  }

  #showLevel({ gathered, need, isTop }: LevelProgress, event: EventGame | null): void {
    const wasAtTop = this.#isAtTop;
    // The player's own level stays a number, even the last one.
    this.#isAtTop = event !== null && isTop;
    super.updateState();
    if (wasAtTop !== this.#isAtTop) this.redraw();
    const pass = this.hasBattlePass ? eventById<BattlePassEventGame>(this.battlePassEvent) : null;
    if (pass) {
      const isSafe = pass.nextRewardCanBeSafe();
      if (this.safeIcon) this.safeIcon.active = isSafe;
      if (this.levelIcon) this.levelIcon.active = !isSafe;
    }
    const { progressLabel } = this;
    if (!progressLabel) return;
    progressLabel.node.active = need > 0;
    if (need > 0) showRaw(progressLabel, `${gathered} / ${need}`);
  }
}
