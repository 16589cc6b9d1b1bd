import { Button, getAsset, Label, make, type Node, node, SpriteFrame } from '@quorvane/stage';
import type { DialogCharacter } from '#scripts/configs/general/dialogCharacters';
import { EventInfo, KeyCharacterIcon } from '#scripts/merge-game/panels/orders/portraits';
import { TasksAvailabilityViewComponent } from '#scripts/merge-game/panels/orders/TasksAvailabilityViewComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { eventGuests, guestCostumes } from './eventGuests';

const CUSTOMERS: readonly DialogCharacter[] = [
  'Doravi',
  'William',
  'Kiana',
  'Grannie',
  'Rirov',
  'Lotty',
  'Tom',
  'Karima',
  'Cheng',
  'Amber',
  'Henry',
  'Margo',
  'Joan',
  'Diego',
  'Eve',
  'Vincent',
];
const MOODS = [1, 2, 3];
const HAPPY = 2;

const portraitOf = (character: DialogCharacter, mood: number): SpriteFrame | null =>
  getAsset(SpriteFrame, `resources/characters/${character}/icons/${character}-${mood}`);

/** Everybody who may order something, in several moods. */
export const portraits = (): KeyCharacterIcon[] =>
  CUSTOMERS.flatMap((character) =>
    MOODS.map(
      (mood) =>
        new KeyCharacterIcon({
          character,
          spriteFrame: portraitOf(character, mood),
          happyFrame: portraitOf(character, HAPPY),
        }),
    ),
  );

/** These replace the portraits while an event runs, on orders that bring something for it. */
export const guestPortraits = (): EventInfo[] =>
  Object.entries(guestCostumes).map(([event, costume]) => {
    const icons = eventGuests.flatMap(
      (guest) => getAsset(SpriteFrame, `resources/characters/guests/${costume}/${guest}`) ?? [],
    );
    return new EventInfo({ event, icons });
  });

/** Shown in place of the customers while nobody wants anything. */
export function noOrders(width: number): Node {
  const words = localText('body', {
    name: 'text',
    x: 34,
    width: width - 136,
    height: 140,
    label: { fontSize: 34, overflow: 'shrink' },
  });
  const cup = node({ name: 'cup', x: 62 - width / 2, scale: 0.5, components: [picture('orders/rest')] });
  const inside = node({
    name: 'inside',
    width,
    height: 200,
    components: [sheet('orders/card')],
    children: [cup, words.node],
  });
  const view = make(TasksAvailabilityViewComponent, {
    _label: words.node.getComponent(Label),
    _allTasksCompletedStringId: 'allRoomsCompleted',
    _enoughMoneyStringId: 'enoughMoneyForRoomTasks',
    _roomStringId: 'decorateRoom',
    _pulseNode: inside,
  });
  const card = node({
    name: 'noOrders',
    width,
    height: 200,
    active: false,
    components: [view, make(Button, { transition: 'scale', target: inside })],
    children: [inside],
  });
  callOnTap(card, view, 'onClick');
  return card;
}
