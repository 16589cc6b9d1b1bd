import type { EventKey } from '@quorvane/corebits';
import { ButtonControlComponent, type ButtonOptions } from '@quorvane/playrig';
import { component, type Node, reportError } from '@quorvane/stage';
import { type LabelText, localisedLabelOn } from '#scripts/common/LocalisedLabel';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { GrayscaleButtonComponent } from './GrayscaleButtonComponent';
import { NodeAnalyticsComponent } from './NodeAnalyticsComponent';
import type { ResourceIconComponent } from './ResourceIconComponent';

export interface ExtendedButtonOptions extends Omit<ButtonOptions, 'label'> {
  label?: LabelText;
  reward?: ShownReward;
  interactable?: boolean;
  /** The button's name in analytics. */
  nodeName?: string;
  /** Shows the discount icon even if the price isn't reduced. */
  showDiscountIconForce?: boolean;
  iconKey?: string;
}

/** The game's button. It is disabled, and may show a spinner, until its click has been handled. */
@component('ExtendedButtonControlComponent', {
  menu: 'Ruzid/Common/Components/ExtendedButtonControlComponent',
})
export class ExtendedButtonControlComponent extends ButtonControlComponent {
  /** Emitted for a tap on the disabled button. */
  static readonly EVENT_CLICK_DISABLED = 'clickDisabled';

  _spinner: Node | null = null;
  /** A sign that draws attention to the button. */
  _accent: Node | null = null;
  _discountIconNode: Node | null = null;
  _resourceIcon: ResourceIconComponent | null = null;
  #loading = false;
  #hasDiscountPrice = false;
  #forceShowDiscountIcon = false;

  override initialize(options: ExtendedButtonOptions = {}): void {
    super.initialize(options as ButtonOptions);
    const { reward, interactable, nodeName, showDiscountIconForce, iconKey } = options;
    if (reward) this._resourceIcon?.setReward(reward);
    if (interactable !== undefined) this.setInteractable(interactable);
    if (nodeName) this.getComponent(NodeAnalyticsComponent)?.setKey(nodeName);
    if (showDiscountIconForce !== undefined) this.setForceShowDiscountIcon(showDiscountIconForce);
    if (iconKey) this.icon = iconKey;
  }

  override get label(): string {
    return super.label;
  }
  override set label(text: LabelText) {
    localisedLabelOn(this._label?.node)?.setStringFromConfig(text);
    this._content?.refresh();
    this._updateLabel();
  }

  /** With `turnsGray` set to false, a disabled button keeps its colours. */
  override setInteractable(interactable: boolean, turnsGray = true): void {
    super.setInteractable(interactable);
    const parts = this._button?.getComponent(GrayscaleButtonComponent);
    if (parts) parts.grayscale = !interactable && turnsGray;
  }

  protected override async _emitEvent(name: EventKey, ...args: unknown[]): Promise<void> {
    if (this.#loading) return;
    if (!this._interactable) {
      await this.events.emit(ExtendedButtonControlComponent.EVENT_CLICK_DISABLED);
      return;
    }
    this._toggleLoading(true);
    // Lets the node's other handlers of this tap run first.
    await Promise.resolve();
    try {
      await this.events.emit(name, ...args);
    } catch (error) {
      reportError(error);
    } finally {
      // Enables the button even if a listener has disabled it meanwhile.
      this._toggleLoading(false);
    }
  }

  protected _toggleLoading(on: boolean): void {
    this.#loading = on;
    if (!this.isValid) return;
    this.setInteractable(!on);
    if (!this._spinner || !this._content) return;
    this._spinner.active = on;
    this._content.node.active = !on;
  }

  toggleAccent(on: boolean): void {
    if (this._accent) this._accent.active = on;
  }

  setForceShowDiscountIcon(on: boolean): void {
    this.#forceShowDiscountIcon = on;
    this.#showDiscount();
  }

  setDiscountIcon(hasDiscountPrice: boolean): void {
    this.#hasDiscountPrice = hasDiscountPrice;
    this.#showDiscount();
  }

  #showDiscount(): void {
    const isShown = this.#hasDiscountPrice || this.#forceShowDiscountIcon;
    if (this._discountIconNode) this._discountIconNode.active = isShown;
  }
}
