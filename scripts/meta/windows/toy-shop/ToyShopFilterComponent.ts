import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import {
  type Button,
  component,
  instantiate,
  type Node,
  reportError,
  type Sprite,
  tween,
} from '@quorvane/stage';
import { setGray } from '../../components/GrayscaleComponent';
import { type ToyFilter, toyShopEvents } from './ToyShopContent';

/** Seconds. */
const HINT_TIMES = { fade: 1, stay: 2 };

/** The tab of one group. */
@component('ToyShopFilterComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/ToyShop/ToyShopFilterComponent',
})
export class ToyShopFilterComponent extends WindowLayoutComponent {
  _button: Button | null = null;
  _selectedMark: Node | null = null;
  _icon: Sprite | null = null;
  /** Says that the group is still locked. Never shown itself: taps show a copy. */
  _hint: Node | null = null;
  #filter: ToyFilter = { filterIndex: 0, isSelected: false, isActive: false };
  #shownHint: Node | null = null;

  /** The option `nodes` activates one of the pictures, which becomes the icon. */
  override initialize(options: LayoutOptions = {}): void {
    super.initialize(options);
    const shown = this._nodes.find(({ node }) => node?.active)?.node;
    if (shown) this._icon = shown.getComponent<Sprite>('Sprite');
  }

  override setContent(filter: ToyFilter): void {
    const { isActive, isSelected } = filter;
    this.#filter = filter;
    if (this._icon) setGray([this._icon.node], isActive ? 'normal' : 'gray');
    if (this.#shownHint?.isValid) this.#shownHint.destroy();
    this.#shownHint = null;
    if (this._hint) this._hint.active = false;
    if (this._selectedMark) this._selectedMark.active = isActive && isSelected;
  }

  /** The button calls it by name. */
  onClick(): void {
    const { isActive, isSelected, filterIndex } = this.#filter;
    if (!isActive) this.#explain().catch(reportError);
    else if (!isSelected) this.tellWindow(toyShopEvents.SELECT_FILTER_CLICK, { filterIndex });
  }

  async #explain(): Promise<void> {
    const template = this._hint;
    if (!template?.parent || this.#shownHint) return;
    const hint = instantiate(template);
    this.#shownHint = hint;
    template.parent.addChild(hint);
    // Drawn above everything else.
    Object.assign(hint, { active: true, opacity: 0, group: 'topCamera' });
    const show = tween(hint)
      .to(HINT_TIMES.fade, { opacity: 255 })
      .delay(HINT_TIMES.stay)
      .to(HINT_TIMES.fade, { opacity: 0 })
      .removeSelf(true);
    await show.start().finished;
    if (this.#shownHint === hint) this.#shownHint = null;
  }
}
