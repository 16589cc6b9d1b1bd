import { Component, component } from '@quorvane/stage';
import type { interfaceComponent } from '#scripts/legacy/components/interface/interfaceComponent';
import type { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import type { RoomScreenshotButton } from './RoomScreenshotButton';

/** Lets `RoomScreenshotModule` show or hide the photo button and set its reward. */
@component('RoomScreenshotController', { menu: 'Ruzid/Common/Components/RoomScreenshotController' })
export class RoomScreenshotController extends Component {
  _screenshotButton: RoomScreenshotButton | null = null;
  _interfaceComponent: interfaceComponent | null = null;

  updateButton(show: boolean, rewardAmount: number): void {
    const button = this._screenshotButton;
    if (!button) return;
    button.node.active = show;
    button.rewardAmount = rewardAmount;
    const item = button.getComponent<interfaceItemComponent>('interfaceItemComponent');
    if (show && item) this._interfaceComponent?.addLastShowedItem(item.id);
  }
}
