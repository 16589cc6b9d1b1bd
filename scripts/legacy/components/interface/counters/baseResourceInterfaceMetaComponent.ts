import {
  Component,
  component,
  globalEvents,
  type Node,
  reportError,
  run,
  type Skeleton,
} from '@quorvane/stage';
import { HudEvents } from '#scripts/common/HudEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { metaHelper } from '../../services/metaHelper';
import { takesTaps } from '../isGameBusy';
import { playSound } from '../playSound';

/** What all counters have in common: they poll the player's record, except while something flies to them. */
@component('baseResourceInterfaceMetaComponent', {
  menu: 'Ruzid/Main/Items/BaseResourceInterfaceMetaComponent',
})
export class baseResourceInterfaceMetaComponent extends Component {
  /** Where rewards land. */
  icon: Node | null = null;
  /** Lights up where rewards land. */
  arrival: Skeleton | null = null;
  /** Seconds from one look at the player's record to the next. */
  updateInterval = 1;
  /** Taps do nothing. */
  _blocked = false;
  readonly #tick = (): void => this.updateState();

  override onLoad(): void {
    globalEvents.on(HudEvents.UPDATE_COUNTERS, this.updateState, this);
    globalEvents.on(HudEvents.COUNTERS_CONTEXT, this.#introduce, this);
    this.listenToPauses();
  }

  override start(): void {
    this.setPaused(false);
  }

  updateState(): void {}

  onClick(): unknown {
    return undefined;
  }

  canClick(): boolean {
    return !this._blocked && takesTaps();
  }

  /** Calls `done` when the icon has come to rest, or at once if it can't be seen or is already shaking. */
  wiggleIcon(done?: () => void): void {
    const { icon } = this;
    // Lights up even when something that has landed is already shaking the icon.
    if (icon?.activeInHierarchy) this.#lightUp();
    const wiggle = icon?.activeInHierarchy && metaHelper.wiggleIcon(icon, { dontRun: true });
    if (!icon || !wiggle) {
      done?.();
      return;
    }
    run(icon, wiggle)
      .then(() => done?.())
      .catch(reportError);
    playSound('bucksAccrual');
  }

  protected listenToPauses(): void {
    globalEvents.on(InterfaceEvents.PAUSE_COUNTERS, this.setPaused, this);
  }

  protected setPaused(isPaused: boolean): void {
    this.unschedule(this.#tick);
    if (isPaused) return;
    this.schedule(this.#tick, this.updateInterval);
    this.updateState();
  }

  #lightUp(): void {
    if (!this.arrival) return;
    this.arrival.node.active = true;
    this.arrival.setAnimation(0, 'land', false);
  }

  #introduce(callback: (counter: this) => void): void {
    callback(this);
  }
}
