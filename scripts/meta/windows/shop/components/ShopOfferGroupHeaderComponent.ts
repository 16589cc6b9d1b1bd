import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { CountdownTimerComponent } from '../../../components/CountdownTimerComponent';
import type { AdaptiveWidthSpriteComponent } from '../../../components/interface/AdaptiveWidthSpriteComponent';
import type { ShopOfferGroupHeaderContent } from '../content/ShopWindowContent';

interface Options extends LayoutOptions {
  label?: TextKey;
}

/** The heading of a group: its name, the number of offers left and a countdown. */
@component('ShopOfferGroupHeaderComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferGroupsHeaders/ShopOfferGroupHeaderComponent',
})
export class ShopOfferGroupHeaderComponent extends WindowLayoutComponent {
  static readonly EVENT_TIMES_UP = Symbol('ShopOfferGroupHeaderComponent.EVENT_TIMES_UP');

  _label: LocalisedLabel | null = null;
  _availableCountLabel: LocalisedLabel | null = null;
  /** Follows the width of the cards below. */
  _adaptiveWidthComponent: AdaptiveWidthSpriteComponent | null = null;
  _timer: CountdownTimerComponent | null = null;
  protected _content: ShopOfferGroupHeaderContent | null = null;

  override initialize(options: Options = {}): void {
    super.initialize(options);
    const { label } = this.getOptions() as Options;
    if (typeof label === 'string') this._label?.setString(label);
    this._timer?.events.on(CountdownTimerComponent.EVENT_TIMES_UP, () => {
      this.tellWindow(ShopOfferGroupHeaderComponent.EVENT_TIMES_UP, this._content?.groupId);
    });
  }

  override setContent(content: ShopOfferGroupHeaderContent): void {
    this._content = content;
    this._timer?.setTargetDate(content.timerDate);
    const count = this._availableCountLabel;
    if (!count) return;
    count.node.active = true;
    count.setFormatData([`${content.offersAvailableCount}/${content.offersMaxCount}`]);
  }

  setGroupContentNode(node: Node): void {
    this._adaptiveWidthComponent?.setTarget(node);
  }

  /** Fills the placeholders in the group's name. */
  setHeaderFormatData(values: readonly unknown[]): void {
    this._label?.setFormatData(values);
  }
}
