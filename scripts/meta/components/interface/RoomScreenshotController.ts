import { Component, component } from '@quorvane/stage';
import { INTERFACE_ITEM, type InterfaceItem, type SceneInterface } from '../helpers/neighbours';
import type { RoomScreenshotButton } from './RoomScreenshotButton';

/** Shows the photo button as the photo service wants it. */
@component('RoomScreenshotController', { menu: 'Ruzid/Common/Components/RoomScreenshotController' })
export class RoomScreenshotController extends Component {
  _screenshotButton: RoomScreenshotButton | null = null;
  _interfaceComponent: SceneInterface | null = null;

  updateButton(show: boolean, rewardAmount: number): void {
    const button = this._screenshotButton;
    if (!button) return;
    button.node.active = show;
    button.rewardAmount = rewardAmount;
    const item = button.getComponent<InterfaceItem>(INTERFACE_ITEM);
    if (show && item) this._interfaceComponent?.addLastShowedItem(item.id);
  }
}
