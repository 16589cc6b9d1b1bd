import {
  type Button,
  component,
  instantiateFrom,
  type Label,
  LabelOutline,
  type Layout,
  type Node,
  NodeEvent,
  Sprite,
} from '@quorvane/stage';
import { I18NLabel } from '../../i18n';
import { IconComponent } from '../icons';
import type { ButtonStyle } from './ButtonStyle';
import { ButtonToggleStyle } from './ButtonToggleStyle';
import { ControlComponent } from './ControlComponent';
import type { ButtonOptions } from './ControlOptions';
import { widthBeside } from './fitLabel';

/** A button with named looks. A toggle has a look for each of its two states. */
@component('ButtonControlComponent', { menu: 'UI-Kit/Controls/ButtonControlComponent' })
export class ButtonControlComponent extends ControlComponent {
  /** A toggle adds whether it is on now. */
  static readonly EVENT_CLICK = 'click';

  /** Shrinks a label that is too long for the button. */
  _updateOverflow = true;
  _toggleable = false;
  /** A toggle state without an icon or a label keeps the current one. */
  _keepDefaultIcon = false;
  _keepDefaultLabel = false;
  /** How a toggle looks while it is on, once `toggled` has been set. */
  _toggleEnabled = new ButtonToggleStyle();
  /** How a toggle looks while it is off. */
  _toggleDisabled = new ButtonToggleStyle();
  _toggled = true;
  /** The row of icon and label. */
  _content: Layout | null = null;
  _iconComponent: IconComponent | null = null;
  _label: Label | null = null;
  /** Applies a style's colour to the label's outline instead of its letters. */
  _changeLabelOutlineColor = true;
  _style = '';
  _styles: ButtonStyle[] = [];
  _button: Button | null = null;
  /** If null, the sprite beside this component. */
  _buttonSprite: Sprite | null = null;
  /** For each layout node, the callback that fits the label when the node's size next changes. */
  readonly #fittings = new Map<Node, () => void>();

  override start(): void {
    this.node.on(NodeEvent.TOUCH_END, this._handleTouchEnd, this);
    this.node.on(NodeEvent.SIZE_CHANGED, this._updateLabel, this);
    this._updateLabel();
  }

  get toggleable(): boolean {
    return this._toggleable;
  }

  get toggled(): boolean {
    return this._toggleable && this._toggled;
  }
  set toggled(on: boolean) {
    if (!this._toggleable) return;
    this._toggled = on;
    const look = on ? this._toggleEnabled : this._toggleDisabled;
    this.style = look.style;
    if (look.icon || !this._keepDefaultIcon) this.icon = look.icon;
    if (look.label || !this._keepDefaultLabel) this.label = look.label;
  }

  get icon(): string {
    return this._iconComponent?.icon ?? '';
  }
  set icon(key: string) {
    if (this._iconComponent) this._iconComponent.icon = key;
  }

  get isIconActive(): boolean {
    return this._iconComponent?.node.active ?? false;
  }

  /** Returns the visible text, but is set to a text key. */
  get label(): string {
    return this._label?.string ?? '';
  }
  set label(text: string | readonly unknown[]) {
    if (!this._label) return;
    // Only subclasses use the values that may follow the key in a list.
    const [key] = [text].flat();
    (this.getI18NLabel() ?? this._label.node.addComponent(I18NLabel)).string = String(key);
    this._updateLabel();
  }

  getI18NLabel(): I18NLabel | null {
    return this._label?.getComponent(I18NLabel) ?? null;
  }

  get button(): Button | null {
    return this._button;
  }

  get style(): string {
    return this._style;
  }
  set style(name: string) {
    this._style = name;
    const style = this._styles.find((known) => known.style === name);
    if (style) this.#applyStyle(style);
  }

  #applyStyle({ spriteFrame, color, icon, interactable, disableButton }: ButtonStyle): void {
    const sprite = this._buttonSprite ?? this.getComponent(Sprite);
    if (sprite) sprite.spriteFrame = spriteFrame;
    if (color && this._label) {
      const outline = this._label.getComponent(LabelOutline);
      if (!this._changeLabelOutlineColor) this._label.node.color = color;
      else if (outline) outline.color = color;
    }
    if (icon) this.icon = icon;
    this.setInteractable(interactable);
    this.setDisabled(disableButton);
  }

  override setInteractable(interactable: boolean): void {
    super.setInteractable(interactable);
    if (this._button) this._button.interactable = interactable;
  }

  override setDisabled(disabled: boolean): void {
    super.setDisabled(disabled);
    if (this._button) this._button.silent = disabled;
  }

  override initialize(options: ButtonOptions = {}): void {
    super.initialize(options);
    const { label, icon, style } = options;
    if (label) this.label = label;
    if (icon) this.#addIcon(icon);
    if (style) this.style = style;
    // The prefab's button may be switched off; then this component must ignore clicks, too.
    if (this._button) this.setInteractable(this._button.interactable);
  }

  #addIcon({ prefab, key }: NonNullable<ButtonOptions['icon']>): void {
    const node = instantiateFrom(prefab);
    const icon = node.getComponent(IconComponent);
    const container = this._getLabelContainer();
    if (!icon || !container) {
      node.destroy();
      return;
    }
    container.node.addChild(node);
    this._iconComponent = icon;
    this.icon = key;
  }

  protected _handleTouchEnd(): void {
    if (this._toggleable) {
      this.toggled = !this.toggled;
      void this._emitEvent(ButtonControlComponent.EVENT_CLICK, this.toggled);
    } else {
      void this._emitEvent(ButtonControlComponent.EVENT_CLICK);
    }
  }

  protected _getLabelContainer(): Layout | null {
    return this._content;
  }

  protected _getContainerWidth(): number {
    return this.node.width;
  }

  protected _updateLabel(): void {
    const content = this._getLabelContainer();
    if (this._label && content) this._applyOverflowLogic(this._label, content, this._getContainerWidth());
  }

  /** Gives the label its natural width, and shrinks it if the layout is or becomes wider than `maxWidth`. */
  protected _applyOverflowLogic(label: Label, layout: Layout, maxWidth: number): void {
    const { node } = layout;
    const fit = (): void => this.#fit(label, layout, maxWidth);
    if (label.overflow === 'none') fit();
    else label.overflow = 'none';
    const listener = this.#fittings.get(node);
    if (listener) node.off(NodeEvent.SIZE_CHANGED, listener, this);
    const fitOnce = (): void => {
      node.off(NodeEvent.SIZE_CHANGED, fitOnce, this);
      this.#fittings.delete(node);
      fit();
    };
    this.#fittings.set(node, fitOnce);
    node.on(NodeEvent.SIZE_CHANGED, fitOnce, this);
  }

  #fit(label: Label, layout: Layout, maxWidth: number): void {
    if (!this._updateOverflow || layout.node.width <= maxWidth) return;
    label.overflow = 'shrink';
    label.node.width = Math.max(0, maxWidth - this._calculateLabelOffset(label, layout));
    label.node.height = this.node.height;
    layout.refresh();
  }

  protected _calculateLabelOffset(label: Label, layout: Layout | null): number {
    return widthBeside(label, layout);
  }
}
