import { globalEvents, type Node, vec2 } from '@quorvane/stage';
import type { Task } from '@quorvane/tesselix/engine';
import { FunctionAnimation } from '@quorvane/tesselix/view';
import { RewardFlyAnimation } from '#scripts/animations/RewardFlyAnimation';
import { StorageViewAnimation } from '#scripts/animations/StorageViewAnimation';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import type { TaskRewardViewComponent } from '../../panels/orders/TaskRewardViewComponent';
import type { TaskViewComponent } from '../../panels/orders/TaskViewComponent';

/** Factor for the icon's scale on the card, so that it is large while it flies. */
const GROWTH = 2.5;
/** Factor for the usual duration of a reward's flight. */
const FLIGHT_TIME = 0.5;

interface Flight {
  view: TaskRewardViewComponent;
  resource: number;
  flyTo: Node;
  layer: Node;
}

/** Returns a flight for each reward that is shown on the card and has a counter to fly to. */
export function rewardFlights(task: Task, card: TaskViewComponent, layer: Node | null): FunctionAnimation[] {
  return task.reward.flatMap((reward) => {
    const view = card.getRewardView(reward);
    const resource = Number(reward['resource']);
    if (!view || !layer || reward.type !== 'resource') return [];
    const flyTo = service('metaHelper').getResourceInterfaceItemNode(resource);
    return flyTo ? [new FunctionAnimation(() => fly({ view, resource, flyTo, layer }))] : [];
  });
}

async function fly({ view, resource, flyTo, layer }: Flight): Promise<void> {
  const icon = view.getIcon();
  if (!icon) return;
  view.disableLayout();
  view.hideLabel();
  view.hideBackground();
  const reward = new RewardFlyAnimation({
    flyTo,
    rewardNode: icon,
    scaleFactor: GROWTH * icon.scaleX,
    speedFactor: FLIGHT_TIME,
  });
  const name = service('metaHelper').getInterfaceItemName(resource);
  // Does nothing unless the reward flies to the storage button.
  const moveStorage = (action: string) => new StorageViewAnimation({ action, flyTo }).run();
  const isItem = resource === config.general.resources.mergeItem;
  // Moved at once, as the card may be gone before the storage button is there.
  moveTo(layer, icon);
  await moveStorage('scroll');
  await moveStorage('disable');
  try {
    if (isItem) raiseStorageButton(name, resource);
    await reward.run();
    if (isItem) globalEvents.emit(ShopEvents.ANIMATION_END, resource);
    await moveStorage('shake');
  } finally {
    // Whatever went wrong, the storage must scroll again and the interface must be back in its place.
    await moveStorage('enable');
    if (isItem) globalEvents.emit(InterfaceEvents.HIGHLIGHT, false, [name]);
  }
}

/** Shows the storage button above everything that dims the screen, for an item that flies there. */
function raiseStorageButton(name: string, resource: number): void {
  globalEvents.emit(InterfaceEvents.HIGHLIGHT, true, [name]);
  // Listeners of this event can call `onEnd`, but the flight doesn't wait for the button.
  globalEvents.emit(InterfaceEvents.SHOW, { force: true, items: [name], silent: true, onEnd: () => {} });
  globalEvents.emit(ShopEvents.ANIMATION_BEGIN, resource);
}

/** Moves the icon to `layer`, so that it doesn't leave with the card. */
function moveTo(layer: Node, icon: Node): void {
  const place = icon.toWorld(vec2(0, 0));
  icon.active = true;
  icon.setParent(layer);
  icon.position = layer.toLocal(place);
}
