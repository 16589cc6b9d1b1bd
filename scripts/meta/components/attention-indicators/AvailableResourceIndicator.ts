import { component, globalEvents } from '@quorvane/stage';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { InterfaceEvents } from '../helpers/InterfaceEvents';
import { services } from '../helpers/services';
import { BaseAttentionIndicator } from './BaseAttentionIndicator';

/** Points at a resource that can be spent. */
@component('AvailableResourceIndicator')
export class AvailableResourceIndicator extends BaseAttentionIndicator {
  resourceId: number = resourcesEnum.money;

  override onLoad(): void {
    globalEvents.on(InterfaceEvents.RESOURCES_UPDATED, this.updateState, this);
    this.updateState();
  }

  override onDestroy(): void {
    globalEvents.offOwner(this);
  }

  updateState(): void {
    this.showIndicator(services.userStorage.getResource(this.resourceId) !== 0);
  }
}
