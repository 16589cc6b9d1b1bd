import { component, globalEvents, stopTweens, tween } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { HudEvents } from '#scripts/common/HudEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { runAction } from '#scripts/common/runAction';
import { shortAmount } from '#scripts/common/shortAmount';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { type ResourceId, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { userStorage } from '../../saved-data/userStorage';
import { baseResourceInterfaceMetaComponent } from './baseResourceInterfaceMetaComponent';

/** Seconds. */
const COUNT_DURATION = 0.5;

/** How much the player has of a resource. */
@component('resourceInterfaceMetaComponent', { menu: 'Ruzid/Main/Items/ResourceInterfaceMetaComponent' })
export class resourceInterfaceMetaComponent extends baseResourceInterfaceMetaComponent {
  /** Whether the number counts to a new amount instead of jumping there. */
  isChangesGradually = true;
  amountLabel: LocalisedLabel | null = null;
  /** The text that contains the amount. */
  amountFormat: TextKey = 'raw';
  /** Shows one more than the player has, such as the level to come. */
  showIncrementedAmount = false;
  resourceId: number = resourcesEnum.money;
  /** The points that lead to the next level, if the resource is a level. */
  resourceExpId: number = resourcesEnum.money;
  /** Null before the first update. */
  #shown: number | null = null;
  #goal = 0;
  /** Already deducted here, though the record still has it. */
  #spending = 0;

  override onLoad(): void {
    super.onLoad();
    globalEvents.on(HudEvents.WIGGLE_COUNTER, this.#wiggle, this);
    globalEvents.on(HudEvents.SPENDING, this.#spend, this);
  }

  /** As shown: with a fraction while it counts. */
  get currentAmount(): number {
    return this.#shown ?? 0;
  }
  set currentAmount(amount: number) {
    this.#shown = amount;
    this.redraw();
  }

  protected redraw(): void {
    const shown = Math.round(this.currentAmount) + (this.showIncrementedAmount ? 1 : 0);
    this.amountLabel?.setString(this.amountFormat || 'raw', [shortAmount(shown)]);
  }

  override updateState(): void {
    if (!this.node.active) return;
    const amount = userStorage.getResource(this.resourceId) - this.#spending;
    if (this.#shown === null) {
      this.#goal = amount;
      this.currentAmount = amount;
    }
    if (amount === this.#goal) return;
    this.#goal = amount;
    if (Math.ceil(this.currentAmount) < amount) this.wiggleIcon();
    this.#countTo(amount);
  }

  override onClick(): unknown {
    if (!this.canClick()) return undefined;
    const scrollToGroup = config.general.resourceToShopCategory[this.resourceId as ResourceId];
    return runAction(ACTIONS.SHOW_SHOP_WINDOW, { scrollToGroup });
  }

  #countTo(amount: number): void {
    const arrive = (): void => {
      this.currentAmount = amount;
      globalEvents.emit(InterfaceEvents.RESOURCES_UPDATED);
    };
    stopTweens(this);
    if (!this.isChangesGradually) arrive();
    else
      tween<resourceInterfaceMetaComponent>(this)
        .to(COUNT_DURATION, { currentAmount: amount }, { easing: 'sineInOut' })
        .call(arrive)
        .start();
  }

  #spend(resource: number, amount: number): void {
    if (resource !== this.resourceId) return;
    this.#spending = amount;
    this.updateState();
  }

  #wiggle(resource: number, done?: () => void): void {
    if (this.icon && resource && resource === this.resourceId) this.wiggleIcon(done);
  }
}
