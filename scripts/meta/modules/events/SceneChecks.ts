import { type Component, globalEvents, globals, reportError } from '@quorvane/stage';
import { busy } from '#scripts/common/busy';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';

/** Seconds until a busy scene is checked again. */
const RETRY_DELAY = 0.3;

type Check = () => unknown;

/** Runs the checks of a merge board or an event's scene, one after another, and blocks touches meanwhile. */
export class SceneChecks {
  private isBlocking = false;
  private readonly retry = (): void => this.scene.updateState();

  constructor(
    private readonly scene: Component & { updateState(): void },
    /** Whether nothing else needs the player's attention. */
    private readonly canCheck: () => boolean,
  ) {}

  /** Runs the checks, then `onEnd`. A busy scene tries again a little later, without this `onEnd`. */
  run(checks: readonly Check[], onEnd?: (isComplete: boolean) => void): void {
    if (!this.scene.isValid) return;
    if (!this.canCheck() || globals[GameFlags.UPDATING_MERGE_STATE]) {
      this.scene.unschedule(this.retry);
      this.scene.scheduleOnce(this.retry, RETRY_DELAY);
      return;
    }
    this.runAll(checks, onEnd).catch(reportError);
  }

  /** Allows touches while the player needs them for a window. */
  async unblocked<T>(show: () => Promise<T>): Promise<T> {
    this.setBlocked(false);
    try {
      return await show();
    } finally {
      this.setBlocked(true);
    }
  }

  /** To be called when the scene ends: leaves nothing blocked, however far the checks have got. */
  end(): void {
    this.setBlocked(false);
  }

  private async runAll(checks: readonly Check[], onEnd?: (isComplete: boolean) => void): Promise<void> {
    const isComplete = await busy.during(GameFlags.UPDATING_MERGE_STATE, () => {
      this.setBlocked(true);
      return this.runInTurn(checks);
    });
    if (!this.scene.isValid) return;
    this.setBlocked(false);
    onEnd?.(isComplete);
    if (!isComplete) this.scene.updateState();
  }

  /** Returns false if something came up. A failed check must not keep the player from going on. */
  private async runInTurn(checks: readonly Check[]): Promise<boolean> {
    for (const check of checks) {
      if (!this.canCheck()) return false;
      try {
        await check();
      } catch (error) {
        reportError(error);
      }
    }
    return true;
  }

  private setBlocked(isBlocked: boolean): void {
    if (isBlocked === this.isBlocking || (isBlocked && !this.scene.isValid)) return;
    this.isBlocking = isBlocked;
    globalEvents.emit(GameEvents.BLOCK_USER_INPUT, isBlocked);
  }
}
