import { make, type Node, node, type Skeleton } from '@quorvane/stage';
import { stateTask } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { officePartyFunTimeMetaComponent } from '#scripts/legacy/components/room-scene/rooms/officePartyFunTimeMetaComponent';
import type { CharacterOptions } from './characters';
import { skeletonAt } from './pieces';

/** The options of the party's host, who isn't hidden while the room is being decorated. */
export const host: CharacterOptions = { isDesigner: true };
/** The options of somebody who comes once this many tasks are done, and then stays like the host. */
export const guestAfter = (taskCount: number): CharacterOptions => ({
  ...host,
  // Designed rooms hide their guests unless the options say otherwise.
  isAlwaysHidden: false,
  stateSystem: true,
  stateTask: [new stateTask({ taskId: taskCount, active: true })],
});

const figure = (room: string, name: string, defaultAnimation: string): Skeleton =>
  skeletonAt(`room-${room}/scene/${name}`, defaultAnimation);

/**
 * Robin as the disc jockey. He only appears at the desk while the story lets him play a record. `up` is how
 * far the place where he leans on the desk lies above the middle of its picture.
 */
export const discJockey = (room: string, up: number) => (): { nodes: Node[] } => {
  const spine = figure(room, 'dj', 'consoleEmpty');
  const spineNode = node({ name: 'dj', y: up, active: false, components: [spine] });
  const party = make(officePartyFunTimeMetaComponent, { isConsole: true, spine, spineNode });
  return { nodes: [node({ name: 'console', components: [party], children: [spineNode] })] };
};

/** Lights that turn while everybody dances. */
export function partyLights(room: string, x: number, y: number): Node {
  const spineNode = node({
    name: 'beams',
    active: false,
    components: [figure(room, 'turning-beams', 'idle')],
  });
  const party = make(officePartyFunTimeMetaComponent, { spineNode });
  // In front of people and furniture, behind the room's picture `light`.
  return node({ name: 'partyLights', x, y, zIndex: 24_000, components: [party], children: [spineNode] });
}
