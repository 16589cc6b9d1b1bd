import { bundles, definePrefab, globalEvents, make, memorySource, node, Widget } from '@quorvane/stage';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { openRoom } from '../../room-scene/room.fixture';
import { resourceMetaComponent } from '../../room-scene/widgets/resourceMetaComponent';
import { resourceInterfaceMetaComponent } from '../counters/resourceInterfaceMetaComponent';
import { interfaceComponent } from '../interfaceComponent';
import { interfaceItemComponent } from '../items/interfaceItemComponent';

const { money, experiencePoint, crystal } = resourcesEnum;

const icon = (resourceId: number) =>
  definePrefab(() => node({ name: 'reward', components: [make(resourceMetaComponent, { resourceId })] }));

/** Opens a room whose interface has only a money counter, to which rewards can fly. */
export async function openTasksRoom(...args: Parameters<typeof openRoom>) {
  const room = await openRoom(...args);
  bundles.setSource(
    memorySource({
      resources: {
        'resources/money': icon(money),
        'resources/crystal': icon(crystal),
        'resources/experiencePoint': icon(experiencePoint),
      },
    }),
  );
  /** Keys of the open windows. */
  const windows = { chain: [] as string[] };
  Object.assign(room.services, {
    WindowsHelper: {
      getCurrentWindowKey: () => null,
      isWindowOpened: () => false,
      isWindowInChain: (key: string) => windows.chain.includes(key),
    },
    EventGameManager: { ...room.services['EventGameManager']!, isBlockingEventActive: () => false },
  });
  const counter = make(resourceInterfaceMetaComponent);
  const slidingItem = make(interfaceItemComponent, {
    id: 'money',
    top: true,
    topHidePosition: -200,
    percentage: false,
  });
  const item = node({ name: 'money', components: [make(Widget, { top: -200 }), slidingItem, counter] });
  const hud = node({ components: [make(interfaceComponent, { items: [item] })], children: [item] });
  room.stage.canvas.addChild(hud);
  return {
    ...room,
    windows,
    counter,
    /** Icons of rewards that are on their way. */
    flying: () => room.stage.canvas.children.filter(({ name }) => name === 'reward').length,
    flyRewards(rewards: object[], start: object, done: () => void): void {
      globalEvents.emit('tasksOpen:flyTaskRewards', { rewards } as never, start, done);
    },
    close(): void {
      room.close();
      bundles.setSource(null);
    },
  };
}
