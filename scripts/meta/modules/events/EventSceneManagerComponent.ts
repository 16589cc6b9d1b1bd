import { Component, globalEvents, globals } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { service } from '#scripts/common/services';
import { offerEventPacks } from './offerEventPacks';
import { relayNotices } from './relayNotices';
import { SceneChecks } from './SceneChecks';

/** Checks what is due in an event's scene: purchases, timed events with their rewards, scripted scenes. */
export abstract class EventSceneManagerComponent extends Component {
  readonly #checks = new SceneChecks(this, () => this.canCheck());
  #stopRelaying: (() => void) | null = null;

  override onLoad(): void {
    globalEvents.on(GameEvents.MERGE_MANAGER_UPDATE_STATE, this.updateState, this);
    this.#stopRelaying = relayNotices(this, service('EventGameManager'), service('TaskGameManager'));
  }

  override start(): void {
    this.updateState();
  }

  override onDestroy(): void {
    this.#stopRelaying?.();
    this.#checks.end();
  }

  canCheck(): boolean {
    return this.isValid && !globals[GameFlags.LOADING_SCENE] && !globals[GameFlags.WINDOW_IS_OPEN];
  }

  updateState(): void {
    this.#checks.run(
      [
        () => service('PaymentHelper').consumeSyncedPurchases(),
        () => this.noteOffers(),
        () => service('EventGameManager').check(),
        () => service('TaskGameManager').check(),
      ],
      (isComplete) => {
        if (isComplete) this.onChecked();
      },
    );
  }

  /** Called after all checks, when the player's input is free again. */
  protected onChecked(): void {}

  /** Offers only open in the rooms. Here the action just notes that the player has left those. */
  private noteOffers(): Promise<void> {
    return offerEventPacks((action, options) =>
      this.#checks.unblocked(() => service('ActionManager').run(action, options)),
    );
  }
}
