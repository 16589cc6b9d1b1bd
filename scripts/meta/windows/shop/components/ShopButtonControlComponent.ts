import type { EventKey } from '@quorvane/corebits';
import { component, type Label, type Layout, type Node, NodeEvent, reportError } from '@quorvane/stage';
import { type LabelText, type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { CountdownTimerComponent } from '../../../components/CountdownTimerComponent';
import { ExtendedButtonControlComponent } from '../../../components/ExtendedButtonControlComponent';

/**
 * Shows what an offer costs, or when it comes back. Unlike the game's other buttons, it isn't blocked while
 * listeners run: they have to block it themselves.
 */
@component('ShopButtonControlComponent', { menu: 'Windows/Shop/ShopButtonControlComponent' })
export class ShopButtonControlComponent extends ExtendedButtonControlComponent {
  /** Holds the resource's icon and the spinner. */
  _iconsRoot: Node | null = null;
  _spinnerIcon: Node | null = null;
  _timer: CountdownTimerComponent | null = null;
  /** The label's width during a countdown. */
  _timerLabelWidth = 0;
  _discountNode: Node | null = null;
  _discountLabel: LocalisedLabel | null = null;
  /** Holds the old price and the current one. */
  _discountPriceContainer: Node | null = null;
  _oldPriceContent: Layout | null = null;
  _oldPriceLabel: LocalisedLabel | null = null;
  _currentPriceContent: Layout | null = null;
  _currentPriceLabel: LocalisedLabel | null = null;

  /** Unlike the base class, doesn't fit the label here: `updateLayout` does, and each new label. */
  override start(): void {
    this.node.on(NodeEvent.TOUCH_END, this._handleTouchEnd, this);
  }

  protected override async _emitEvent(event: EventKey, ...args: unknown[]): Promise<void> {
    const { EVENT_CLICK_DISABLED } = ExtendedButtonControlComponent;
    const handled = this.interactable
      ? this.events.emit(event, ...args)
      : this.events.emit(EVENT_CLICK_DISABLED);
    await handled.catch(reportError);
  }

  /** Shows the icon of a resource, or with `spinner` the clock of an offer that comes back, or neither. */
  setIcon(spinner: boolean, resource?: number): void {
    const hasResource = !spinner && resource !== undefined;
    const root = this._iconsRoot;
    if (root) {
      root.active = spinner || hasResource;
      // Otherwise a text that is shrunk to fit would leave room for the icons.
      root.width = root.active ? (root.children[0]?.width ?? 0) : 0;
    }
    if (this._spinnerIcon) this._spinnerIcon.active = spinner;
    const icon = this._resourceIcon;
    if (icon) {
      icon.node.active = hasResource;
      if (hasResource) icon.resource = resource;
    }
    this._content?.refresh();
  }

  /** Shows a text, or counts down to a date. */
  setLabel(value: LabelText | Date | null | undefined): void {
    if (value instanceof Date) {
      if (this._label) {
        this._label.overflow = 'shrink';
        this._label.node.width = this._timerLabelWidth;
      }
      this._content?.refresh();
      this._timer?.setTargetDate(value);
      return;
    }
    this._timer?.setTargetDate(null);
    if (this._label) this._label.overflow = 'none';
    this.label = value ?? ['raw', ''];
  }

  getTimer(): CountdownTimerComponent | null {
    return this._timer;
  }

  setDiscount(value: string | number | null | undefined): void {
    if (!this._discountNode || !this._discountLabel) return;
    this._discountNode.active = Boolean(value);
    if (value) this._discountLabel.setFormatData([value]);
  }

  setPreDiscountPrice(text: string): void {
    this.#showPrice(this._oldPriceLabel, this._oldPriceContent, text);
  }

  /** Shows the old and the new price instead of a single one. */
  setDiscountContainer(show: boolean): void {
    const [container, price, usual] = [this._discountPriceContainer, this._currentPriceLabel, this._label];
    if (!container || !price || !usual) return;
    const text = this._getCurrentLabelText();
    const isShown = show && text !== '';
    if (isShown) this.#showPrice(price, this._currentPriceContent, text);
    container.active = isShown;
    usual.node.active = !isShown;
  }

  protected _getCurrentLabelText(): string {
    return this._label?.string ?? '';
  }

  updateLayout(): void {
    this._content?.refresh();
    if (!this._timer?.getTargetDate()) this._updateLabel();
  }

  #showPrice(label: LocalisedLabel | null, content: Layout | null, text: string): void {
    if (!label) return;
    showRaw(label, text);
    const letters = label.getComponent<Label>('Label');
    if (letters && content) this._applyOverflowLogic(letters, content, this.node.width);
  }
}
