import { make, node, Sprite } from '@quorvane/stage';
import type { StoryParts } from '#assets/rooms/decoratedRoom';
import { frameAt, skeletonAt } from '#assets/rooms/pieces';
import { config } from '#scripts/configs/config';
import { itemMetaComponent } from '#scripts/legacy/components/meta/items/itemMetaComponent';
import { itemViewMetaComponent } from '#scripts/legacy/components/meta/items/itemViewMetaComponent';
import {
  DisplayByTaskConfig,
  RoomDisplayByTasksComponent,
} from '#scripts/legacy/components/meta/rooms/RoomDisplayByTasksComponent';
import { OfficeStudioSceneMetaComponent } from '#scripts/meta/components/rooms/OfficeStudioSceneMetaComponent';

const LAMP = 'House_Studio_Office_Chandelier_0';
const CLEANING = 1;
/** The spot below the hook, where the story places Doravi. */
const danger = { x: -33, y: -95 };

/** The old lamp, which falls when the new owners have just moved in. */
export function fallingLamp(): StoryParts {
  const lamp = skeletonAt('room-officeStudio/scene/lamp', 'idle');
  const untilClean = make(RoomDisplayByTasksComponent, {
    isActiveOnLoad: true,
    taskConfigs: [new DisplayByTaskConfig({ taskId: CLEANING })],
  });
  const room = node({ name: 'room', children: [node({ name: 'lamp', components: [lamp, untilClean] })] });
  const itemConfig = Number(config.meta.items[LAMP]);
  const viewComponent = make(itemViewMetaComponent, { item: itemConfig, room });
  const item = make(itemMetaComponent, { itemUid: LAMP, preInstalled: true, itemConfig, viewComponent });
  const view = node({ name: 'view', components: [viewComponent], children: [room] });
  const _lampItem = node({ name: LAMP, x: danger.x, y: 500, components: [item], children: [view] });
  const light = make(Sprite, { spriteFrame: frameAt('room-officeStudio/scene/danger') });
  const _dangerZone = node({
    ...danger,
    name: 'dangerZone',
    width: 300,
    height: 100,
    active: false,
    // On the floor, behind everybody who stands.
    zIndex: 15_000,
    children: [node({ name: 'blinkingNode', components: [light] })],
  });
  return {
    nodes: [_dangerZone],
    junk: [_lampItem],
    components: [make(OfficeStudioSceneMetaComponent, { _dangerZone, _lampItem })],
  };
}
