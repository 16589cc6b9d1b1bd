import { Button, definePrefab, Mask, make, type Node, node } from '@quorvane/stage';
import { FitComponent } from '#assets/kit/FitComponent';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { JournalRoomListComponent } from '#scripts/meta/windows/journal/JournalRoomListComponent';

/** The rim of the sheet on which the cards lie. */
const RIM = 8;
/** The large card with some room around it. */
const VIEWPORT = { width: 1080, height: 640 };

const arrow = (name: string, icon: string, side: 'left' | 'right'): Node =>
  node({
    name,
    width: 122,
    height: 122,
    components: [
      picture('buttons/round-cream'),
      make(Button, { transition: 'scale' }),
      // Below the padlock of the card at that side.
      at({ [side]: 24, verticalCenter: -100 }),
    ],
    children: [node({ name: 'icon', y: 4, scale: 0.8, components: [picture(icon)] })],
  });

/** The rooms of a chapter side by side. The arrows choose the one in the middle. */
export default definePrefab(() => {
  const cards = node({ name: 'cards' });
  const strip = node({ name: 'strip', ...VIEWPORT, components: [make(FitComponent)], children: [cards] });
  const view = node({ name: 'view', components: [make(Mask), filling(RIM)], children: [strip] });
  const [previous, next] = [arrow('previous', 'icons/back', 'left'), arrow('next', 'icons/forward', 'right')];
  const list = make(JournalRoomListComponent, {
    _roomCardList: cards,
    _roomCardListTouchListener: view,
    _previous: previous,
    _next: next,
  });
  const root = node({
    name: 'rooms',
    components: [filling(), list],
    children: [view, previous, next],
  });
  callOnTap(previous, list, 'swipeRoomCardsLeft');
  callOnTap(next, list, 'swipeRoomCardsRight');
  return root;
});
