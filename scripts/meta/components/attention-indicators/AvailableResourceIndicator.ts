import { component, globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { BaseAttentionIndicator } from './BaseAttentionIndicator';

/** Shows its sign unless the player's amount of the resource is exactly 0. Not used yet. */
@component('AvailableResourceIndicator')
export class AvailableResourceIndicator extends BaseAttentionIndicator {
  resourceId: number = resourcesEnum.money;

  override onLoad(): void {
    globalEvents.on(InterfaceEvents.RESOURCES_UPDATED, this.updateState, this);
    this.updateState();
  }

  updateState(): void {
    this.showIndicator(service('userStorage').getResource(this.resourceId) !== 0);
  }
}
