import { component, fadeIn, fadeOut, type Node, run, sequence, set, stopAllActions } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { runAction } from '#scripts/common/runAction';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { EnergyRecovery } from '../../saved-data/energyRefill';
import { userStorage } from '../../saved-data/userStorage';
import { appTime } from '../../services/appTime';
import { timerHelper } from '../../services/timerHelper';
import { resourceInterfaceMetaComponent } from './resourceInterfaceMetaComponent';

/** Seconds. */
const FADE = 0.5;

/** Shows the energy, and the time until more is added. */
@component('energyResourceInterfaceMetaComponent', {
  menu: 'Ruzid/Main/Items/EnergyResourceInterfaceMetaComponent',
})
export class energyResourceInterfaceMetaComponent extends resourceInterfaceMetaComponent {
  timer: Node | null = null;
  timerLabel: LocalisedLabel | null = null;
  #isCounting: boolean | null = null;

  /** Also adds the energy that is due. */
  override updateState(): void {
    if (!this.node.active) return;
    userStorage.checkEnergyRestore();
    const name = `${config.general.resources[this.resourceId]}RecoveryData`;
    const startTime = userStorage.getParam<EnergyRecovery>(name)?.startTime;
    if (startTime !== undefined) this.#showTimeLeft(startTime);
    this.#toggleTimer(startTime !== undefined);
    super.updateState();
  }

  override onClick(): unknown {
    return this.canClick() ? runAction(ACTIONS.SHOW_ENERGY_SHOP_WINDOW) : undefined;
  }

  #showTimeLeft(startTime: number): void {
    const end = startTime + 1000 * config.general.energyRecoveryTimeout;
    const seconds = Math.round(Math.max(0, end - appTime.now) / 1000);
    const minutes = Math.floor(seconds / 60) % 60;
    const { twoDigits } = timerHelper;
    this.timerLabel?.setString('timerMinutes', [twoDigits(minutes), twoDigits(seconds % 60)]);
  }

  #toggleTimer(isCounting: boolean): void {
    const { timer } = this;
    if (!timer || isCounting === this.#isCounting) return;
    const isFirst = this.#isCounting === null;
    this.#isCounting = isCounting;
    stopAllActions(timer);
    if (isCounting) {
      if (!timer.active) timer.opacity = 0;
      timer.active = true;
      void run(timer, fadeIn(FADE));
    } else if (isFirst) timer.active = false;
    else void run(timer, sequence(fadeOut(FADE), set({ active: false })));
  }
}
