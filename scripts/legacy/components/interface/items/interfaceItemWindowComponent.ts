import { component, globalEvents, record } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { interfaceItemComponent } from './interfaceItemComponent';
import type { Offsets, Side } from './slide';

/**
 * Where an item stands while a window is open: its distances from the sides of its parent, in units or, if
 * the item's `percentage` is set, in percent of the parent's size.
 */
@record
export class ItemWindowSettings {
  windowName = '';
  leftWindowPosition = 0;
  topWindowPosition = 0;
  rightWindowPosition = 0;
  bottomWindowPosition = 0;

  constructor(fields: Partial<ItemWindowSettings> = {}) {
    Object.assign(this, fields);
  }
}

const only = (offsets: Offsets, sides: readonly Side[]): Offsets =>
  Object.fromEntries(Object.entries(offsets).filter(([side]) => sides.includes(side as Side)));

/** An item that stays visible with some windows, in a place of its own above them. */
@component('interfaceItemWindowComponent', {
  menu: 'Ruzid/Common/Interface/InterfaceItemWindowComponent',
})
export class interfaceItemWindowComponent extends interfaceItemComponent {
  showWithWindows: ItemWindowSettings[] = [];
  /**
   * The item's left and right offsets change at once instead of sliding, when it moves above a window or away
   * from there. No item sets this yet.
   */
  horizontalAnimationHide = false;
  /** The same for the top and bottom offsets, unless `horizontalAnimationHide` is set. */
  verticalAnimationHide = false;
  /** Whether it is away from its place above a window. Undefined until it has been sent there or away. */
  _isHidden: boolean | undefined = undefined;

  /** Returns false if the window shows the item exactly where it always stands. */
  needsChange(windowName: string | null | undefined): boolean {
    const place = this.placeFor(windowName);
    return (
      !place || this.sides.some((side) => place[`${side}WindowPosition`] !== this[`${side}ShowPosition`])
    );
  }

  showWindowItem(
    isShown: boolean,
    withoutAnimation = false,
    done?: () => void,
    { windowName }: { windowName?: string | null } = {},
  ): void {
    // A window may open before the item's first slide, which usually finds the widget.
    if (isShown) this.findWidget();
    globalEvents.emit(InterfaceEvents.HIGHLIGHT, isShown, [this.id]);
    const offsets = isShown ? this.windowOffsets(windowName) : this.offsets('HidePosition');
    const fixedSides = this.stillSides();
    const jumps = only(offsets, fixedSides);
    const finish = (): void => {
      this._isHidden = !isShown;
      done?.();
    };
    // An item that jumps away is hidden by its new place alone.
    const staysOpaque = isShown || withoutAnimation || !this.widget;
    this.move(isShown, withoutAnimation, finish, {
      to: only(
        offsets,
        this.sides.filter((side) => !fixedSides.includes(side)),
      ),
      ...(isShown ? { before: jumps } : { after: jumps }),
      opacity: staysOpaque ? 255 : 0,
      easing: isShown ? 'quartOut' : 'sineInOut',
      fade: { seconds: 0.8 * this.duration, easing: isShown ? 'backOut' : 'backIn' },
    });
  }

  private placeFor(windowName: string | null | undefined): ItemWindowSettings | undefined {
    return this.showWithWindows.find((place) => place.windowName === windowName);
  }

  /** A window that names no place gets the item where it always stands. */
  private windowOffsets(windowName: string | null | undefined): Offsets {
    const place = this.placeFor(windowName);
    if (!place) return this.offsets('ShowPosition');
    return Object.fromEntries(this.sides.map((side) => [side, place[`${side}WindowPosition`]]));
  }

  private stillSides(): readonly Side[] {
    if (this.horizontalAnimationHide) return ['left', 'right'];
    return this.verticalAnimationHide ? ['top', 'bottom'] : [];
  }
}
