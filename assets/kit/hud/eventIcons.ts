import { Layout, make, type Node, node } from '@quorvane/stage';
import type { EventIds } from '#scripts/configs/event-games/EventIds';
import type { ResourceName } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { weeklyEventTeaserComponent } from '#scripts/legacy/components/interface/events/weeklyEventTeaserComponent';
import { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import { tutorialTargetMetaComponent } from '#scripts/legacy/components/room-scene/widgets/tutorialTargetMetaComponent';
import { dailyTasksButton } from './dailyTasksButton';
import { eventButton } from './eventButton';
import { FoldingColumnComponent } from './FoldingColumnComponent';
import { ROUND_BUTTON_SIZE } from './roundButton';
import { championshipButton } from './sceneButtons';
import { slides } from './slides';

/** The event and what its button shows, keyed by the button's name. */
const EVENTS = {
  gardenPartyInfo: ['gardenParty', 'gardenPartyLevel'],
  officePartyInfo: ['officeParty', 'officePartyLevel'],
  officePartyNewInfo: ['officePartyNew', 'officePartyNewLevel'],
  halloweenInfo: ['halloween', 'halloweenLevel'],
  xmasInfo: ['xmas', 'xmasLevel'],
  newYearInfo: ['newYear', 'newYearLevel'],
  swimDayInfo: ['swimDay', 'swimDayLevel'],
  artGalleryInfo: ['artGallery', 'artGalleryPoint'],
  artGallery2025Info: ['artGallery2025', 'artGallery2025Point'],
  photoGalleryInfo: ['photoGallery', 'photoGalleryPoint'],
  makeover1Info: ['makeover1', 'makeover1Level'],
  makeover2Info: ['makeover2', 'makeover2Level'],
  makeover3Info: ['makeover3', 'makeover3Level'],
  makeoverRudur1Info: ['makeoverRudur1', 'makeoverRudur1Level'],
  makeoverRudur2Info: ['makeoverRudur2', 'makeoverRudur2Level'],
  makeoverRudur3Info: ['makeoverRudur3', 'makeoverRudur3Level'],
  // While the player waits for the next of a makeover's three events, these offer to skip the wait.
  makeover2AnnouncementInfo: ['makeover2Announcement', 'makeover2Level'],
  makeover3AnnouncementInfo: ['makeover3Announcement', 'makeover3Level'],
  makeoverRudur2AnnouncementInfo: ['makeoverRudur2Announcement', 'makeoverRudur2Level'],
  makeoverRudur3AnnouncementInfo: ['makeoverRudur3Announcement', 'makeoverRudur3Level'],
} as const satisfies Record<string, readonly [keyof typeof EventIds, ResourceName]>;

/** The album of each card season, and the number by which `collectionLessons` finds its button. */
const SEASONS = {
  winter2025CollectionInfo: ['winter2025CollectionGame', 3011],
  travel2025CollectionInfo: ['travel2025CollectionGame', 3001],
  hobby2025CollectionInfo: ['hobby2025CollectionGame', 3001],
  halloweenCollectionInfo: ['halloweenCollectionGame', 3001],
} as const satisfies Record<string, readonly [keyof typeof EventIds, number]>;

/** The dice boards, each of which returns every week of its season. The first one no longer starts. */
const BOARDS = [
  'boardGame',
  'springBoardGame',
  'summerBoardGame',
  'autumnBoardGame',
  'winterBoardGame',
] as const;

const [SPACE_ABOVE, SPACE_BELOW] = [170, 220];
const COLUMN = 180;
/** A button with the space below it, into which the plate with its remaining time reaches. */
const ROW = ROUND_BUTTON_SIZE + 38;

/** Buttons at the left edge for the timed events that can be entered or are announced; others are hidden. */
export function eventIcons(): { column: Node; buttons: readonly Node[] } {
  const darts = { scale: 0.62, picture: 'resources/preciseThrowDarts' };
  const buttons = [
    dailyTasksButton(),
    championshipButton(),
    dashTeaser(),
    eventButton('preciseThrowInfo', 'preciseThrow', darts, weeklyEventTeaserComponent),
    eventButton('easterInfo', 'easter', { scale: 0.36, picture: 'emblems/easter' }),
    ...Object.entries(EVENTS).map(([id, [event, resource]]) =>
      eventButton(id, event, { scale: 0.62, picture: `resources/${resource}` }),
    ),
    ...Object.entries(SEASONS).map(([id, [event, lesson]]) => {
      const button = eventButton(id, event, { scale: 1, picture: 'icons/cards' });
      return button.attach(make(tutorialTargetMetaComponent, { ids: [lesson] }));
    }),
    ...BOARDS.map((board) => {
      const dice = { scale: 0.62, picture: `resources/${board}DiceRoll` };
      return eventButton(`${board}Info`, board, dice, weeklyEventTeaserComponent);
    }),
  ];
  // In the event's own room the counter of its level has the same name.
  const newYear = buttons.find(({ name }) => name === 'newYearInfo');
  newYear!.getComponent(interfaceItemComponent)!.unavailableInRooms = [rooms.christmasCourtyard];
  // A tap on the remaining time opens the event, too.
  for (const button of buttons) {
    button.setSize(COLUMN, ROW);
    button.anchorY = 1 - ROUND_BUTTON_SIZE / 2 / ROW;
  }
  const column = node({
    name: 'eventIcons',
    width: COLUMN,
    anchorX: 0,
    anchorY: 1,
    components: [
      make(Layout, { type: 'grid', resize: 'container' }),
      make(FoldingColumnComponent, {
        _taken: SPACE_ABOVE + SPACE_BELOW,
        _columnWidth: COLUMN,
        _rowHeight: ROW,
      }),
      ...slides('eventIcons', 'left', 6, {}, { top: SPACE_ABOVE }),
    ],
    children: buttons,
  });
  return { column, buttons };
}

/** Shown only until the cash dash begins: from then on, the button of its battle pass leads to it. */
function dashTeaser(): Node {
  const look = { scale: 0.36, picture: 'emblems/cashDash' };
  const button = eventButton('cashDashInfo', 'cashDash', look, weeklyEventTeaserComponent);
  button.getComponent(weeklyEventTeaserComponent)!.hideIfEventActive = true;
  return button;
}
