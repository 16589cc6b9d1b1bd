import type { Getter } from '@quorvane/corebits';
import type { DevConsoleCommand, DevConsoleItem } from '@quorvane/playrig/devconsole';
import AppDI from '#scripts/AppDI';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import { EventGroup } from '#scripts/configs/event-games/EventGroup';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { EventGameGetter } from '#scripts/getters/EventGameGetter';
import {
  CollectCardsCollectionEventGameDevConsoleCommand,
  CollectCustomPackCollectionEventGameDevConsoleCommand,
  CollectPackCollectionEventGameDevConsoleCommand,
} from './commands/collection/collectionCommands';
import { ResetEventDevConsoleCommand } from './commands/events';

const KEY = 'controls-category-collection-game';

const item = (name: string, command: DevConsoleCommand): DevConsoleItem => ({
  title: `${KEY}-${name}`,
  command,
});

function reset(name: string, eventName: string): DevConsoleItem {
  const eventGameGetter = new EventGameGetter({ di: AppDI, request: { eventName } });
  return item(name, new ResetEventDevConsoleCommand({ eventGameGetter }));
}

/** Commands for the card event: for the running season, and to reset single seasons. */
export function collectionMenu(): DevConsoleItem {
  const request = { group: EventGroup.Collection, isActive: true };
  const running = {
    // All events of the group are of this class.
    eventGameGetter: new EventGameGetter({ di: AppDI, request }) as Getter<readonly unknown[]> as Getter<
      readonly CollectionEventGame[]
    >,
  };
  return {
    title: KEY,
    items: [
      item('collect-cards', new CollectCardsCollectionEventGameDevConsoleCommand(running)),
      item('collect-pack', new CollectPackCollectionEventGameDevConsoleCommand(running)),
      item('collect-custom-pack', new CollectCustomPackCollectionEventGameDevConsoleCommand(running)),
      reset('reset-halloween', EventNames.HALLOWEEN_COLLECTION),
      reset('reset-winter2025', EventNames.WINTER_2025_COLLECTION),
    ],
  };
}
