import { Component, component, globals, loadAsset, reportError, Sprite, SpriteFrame } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { resourceInterfaceMetaComponent } from './resourceInterfaceMetaComponent';

/** Makes the counter on its node show the resource that the room's tasks cost: in most events, not money. */
@component('RoomPurseComponent', { requires: [resourceInterfaceMetaComponent] })
export class RoomPurseComponent extends Component {
  override onLoad(): void {
    const room = config.meta.roomsConfig[globals.currentRoom?.configId ?? -1];
    const { resource = resourcesEnum.money } = Object.values(room?.tasks ?? {})[0] ?? {};
    const counter = this.getComponent(resourceInterfaceMetaComponent);
    if (!counter || counter.resourceId === resource) return;
    counter.resourceId = resource;
    const icon = counter.icon?.getComponent(Sprite);
    if (icon) this.#showPicture(resource, icon).catch(reportError);
  }

  async #showPicture(resource: number, icon: Sprite): Promise<void> {
    const name = config.general.resources[resource];
    const picture = await loadAsset(SpriteFrame, `resources/ui/resources/${name}`);
    if (icon.isValid) icon.spriteFrame = picture;
  }
}
