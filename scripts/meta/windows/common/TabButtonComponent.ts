import { EventEmitter } from '@quorvane/corebits';
import type { IconComponent } from '@quorvane/playrig';
import {
  Button,
  Component,
  component,
  type Node,
  reportError,
  type Sprite,
  type SpriteFrame,
} from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { CounterBadgeComponent } from '../../components/CounterBadgeComponent';

/** Opens a tab. */
@component('TabButtonComponent', {
  requires: [Button],
  menu: 'Ruzid/Common/Windows/Common/TabButtonComponent',
})
export class TabButtonComponent extends Component {
  static readonly EVENT_CLICK = 'click';

  _toggledSpriteFrame: SpriteFrame | null = null;
  _defaultSpriteFrame: SpriteFrame | null = null;
  _icon: IconComponent | null = null;
  _label: LocalisedLabel | null = null;
  _counter: CounterBadgeComponent | null = null;
  _backgroundSprite: Sprite | null = null;
  _accent: Node | null = null;
  protected _tabOptions: object | null = null;
  readonly #events = new EventEmitter();
  #toggled = false;
  #autoInteractable = true;

  override onLoad(): void {
    this._update();
  }

  get events(): EventEmitter {
    return this.#events;
  }

  /** The tab is open. */
  get toggled(): boolean {
    return this.#toggled;
  }
  set toggled(on: boolean) {
    this.#toggled = on;
    this._update();
  }

  set icon(key: string) {
    if (this._icon) this._icon.icon = key;
  }
  set label(text: string) {
    showRaw(this._label, text);
  }
  set counter(count: number) {
    if (this._counter) this._counter.counter = count;
  }
  set accented(on: boolean) {
    if (this._accent) this._accent.active = on;
  }
  /** If on, the open tab's button can't be pressed. */
  set autoInteractable(on: boolean) {
    this.#autoInteractable = on;
  }
  set interactable(on: boolean) {
    const button = this.getComponent(Button);
    if (button) button.interactable = on;
  }

  /** Sets options that only some kinds of buttons have. */
  setOptions(options?: object | null): void {
    this._tabOptions = options ?? null;
    this._update();
  }

  handleClick(): void {
    this.#events.emit(TabButtonComponent.EVENT_CLICK).catch(reportError);
  }

  protected _update(): void {
    if (!this._backgroundSprite) return;
    this._backgroundSprite.spriteFrame = this.#toggled ? this._toggledSpriteFrame : this._defaultSpriteFrame;
    if (this.#autoInteractable) this.interactable = !this.#toggled;
  }
}
