import { definePrefab, getAsset, instantiateFrom, Layout, make, node, Prefab, Sprite } from '@quorvane/stage';
import { COUNTER_ROW } from '#assets/kit/hud/counter';
import { devTools } from '#assets/kit/hud/devTools';
import { alertSign } from '#assets/kit/hud/eventButton';
import { eventIcons } from '#assets/kit/hud/eventIcons';
import { playButton } from '#assets/kit/hud/playButton';
import { ROUND_BUTTON_SIZE, roundButton } from '#assets/kit/hud/roundButton';
import { makeoverButtons, SIDE_OFFSET, toyShopButton } from '#assets/kit/hud/sceneButtons';
import { shopButton } from '#assets/kit/hud/shopButton';
import { slides } from '#assets/kit/hud/slides';
import { taskPanel } from '#assets/kit/hud/taskPanel';
import { tasksButton } from '#assets/kit/hud/tasksButton';
import { frameOf } from '#assets/kit/pictures';
import { at, edge, filling } from '#assets/kit/place';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { type RoomKey, rooms } from '#scripts/configs/meta/rooms';
import { CarefulAfterTalk } from '#scripts/legacy/components/interface/buttons/CarefulAfterTalk';
import { journalOpenInterfaceMetaComponent } from '#scripts/legacy/components/interface/buttons/journalOpenInterfaceMetaComponent';
import { returnFromEventInterfaceMetaComponent } from '#scripts/legacy/components/interface/buttons/returnFromEventInterfaceMetaComponent';
import { interfaceComponent } from '#scripts/legacy/components/interface/interfaceComponent';
import { toggleCharactersInterfaceMetaComponent } from '#scripts/legacy/components/interface/items/toggleCharactersInterfaceMetaComponent';
import { tutorialTargetMetaComponent } from '#scripts/legacy/components/room-scene/widgets/tutorialTargetMetaComponent';
import { settingsPanel } from '#scripts/legacy/components/view/settingsPanel';
import { AvailableNewRoomIndicator } from '#scripts/meta/components/attention-indicators/AvailableNewRoomIndicator';
import { BoardIsNextIndicator } from '#scripts/meta/components/attention-indicators/BoardIsNextIndicator';
import { OffersInitComponent } from '#scripts/meta/components/offers/OffersInitComponent';

/** Event rooms that show one task at a time, and their events. Halloween and New Year have a list instead. */
const EVENT_ROOMS = {
  gardenParty: 'gardenParty',
  officeParty: 'officeParty',
  officePartyNew: 'officePartyNew',
  chilloutXmas: 'xmas',
  makeoverRoom1: 'makeover1',
  makeoverRoom2: 'makeover2',
  makeoverRoom3: 'makeover3',
  makeoverRudurRoom1: 'makeoverRudur1',
  makeoverRudurRoom2: 'makeoverRudur2',
  makeoverRudurRoom3: 'makeoverRudur3',
} as const satisfies Partial<Record<RoomKey, keyof typeof EventIds>>;
/** More rooms of events. These have a list of tasks and the journal, like the player's own. */
const EVENT_ROOMS_WITH_LIST = {
  christmasCourtyard: 'newYear',
  frontYardHalloween: 'halloween',
} as const satisfies Partial<Record<RoomKey, keyof typeof EventIds>>;

const COUNTERS = [
  'experience-new-year',
  'experience',
  'energy',
  'event-energy',
  'money',
  'snowflake',
  'crystals',
];
const EDGE = 24;
/** Distance from the side of the screen to a button beside the big one in the corner. */
const BESIDE_CORNER = 292;

const counters = () =>
  COUNTERS.map((name) => instantiateFrom(`resources/prefabs/interface/resources/${name}`));

function settings() {
  const place = slides('settings', 'top', 14, {}, { left: EDGE });
  const control = make(settingsPanel, { devTools: devTools.room?.() });
  return roundButton('settings', {
    paint: 'cream',
    icon: 'settings',
    control,
    components: place,
    handler: 'onMenuPressed',
  });
}

function characters() {
  const sprite = make(Sprite, { spriteFrame: frameOf('icons/person-off') });
  return roundButton('characters', {
    paint: 'cream',
    control: make(toggleCharactersInterfaceMetaComponent, {
      button: sprite,
      showSprite: frameOf('icons/person-off'),
      hideSprite: frameOf('icons/person'),
    }),
    handler: 'onClick',
    components: slides('characters', 'top', 14, {}, { left: EDGE + ROUND_BUTTON_SIZE + 12 }),
    children: [node({ name: 'sign', y: 7, scale: 1.1, components: [sprite] })],
  });
}

function journal(where: Parameters<typeof slides>[3]) {
  const alert = alertSign();
  const control = make(journalOpenInterfaceMetaComponent);
  const face = roundButton('button', {
    paint: 'blue',
    icon: 'book',
    control,
    handler: 'onClick',
    // `onClick` plays the sound, but only if the journal can open.
    silent: true,
    components: [make(AvailableNewRoomIndicator, { _indicator: alert })],
    children: [alert],
  });
  // The button hides itself during the first steps of the story, so the interface item around it must be
  // another node.
  control.button = face;
  return node({
    name: 'journal',
    width: ROUND_BUTTON_SIZE,
    height: ROUND_BUTTON_SIZE,
    components: slides('journal', 'bottom', 20, where, { left: BESIDE_CORNER }),
    children: [face],
  });
}

/** The buttons that lead out of these rooms. */
const homeButtons = (
  eventRooms: Partial<Record<RoomKey, keyof typeof EventIds>>,
  { bottom, left }: { bottom: number; left: number },
) =>
  Object.entries(eventRooms).map(([room, event]) =>
    roundButton('homeButton', {
      paint: 'orange',
      icon: 'home',
      handler: 'onClick',
      // Leads away without a sound, like the button to the board.
      silent: true,
      control: make(returnFromEventInterfaceMetaComponent, { event: EventIds[event] }),
      components: slides(
        'homeButton',
        'bottom',
        bottom,
        { availableInRooms: [rooms[room as RoomKey]] },
        { left },
      ),
    }),
  );

/** The controls around a room. `addSocialButtons` adds those for friends, photos and the game's group. */
export default definePrefab(() => {
  const eventRooms = Object.keys(EVENT_ROOMS).map((room) => rooms[room as RoomKey]);
  const shownCounters = counters();
  const row = node({
    name: 'counters',
    anchorX: 1,
    height: COUNTER_ROW,
    components: [
      make(Layout, { type: 'row', spacingX: 14, resize: 'container' }),
      at({ right: EDGE, top: 0 }),
    ],
    children: shownCounters,
  });
  const events = eventIcons();
  const offers = make(OffersInitComponent, {
    _offersPrefab: getAsset(Prefab, 'resources/prefabs/interface/offers'),
  });
  const settingsButton = settings();
  const tools = settingsButton.getComponent(settingsPanel)?.devTools?.node;
  const items = [
    settingsButton,
    characters(),
    events.column,
    journal({ unavailableInRooms: eventRooms }),
    // On phones, the talks lead on where this one comes up, on tablets where the next one does.
    shopButton(make(CarefulAfterTalk), ...slides('shop', 'bottom', 20, {}, { right: BESIDE_CORNER })),
    playButton(
      make(CarefulAfterTalk),
      // The steps of the first rooms' story that lead the player to the board: see `officeFrontYard.ts`.
      make(tutorialTargetMetaComponent, { ids: [-9, -6] }),
      make(BoardIsNextIndicator),
      ...slides('playMerge', 'bottom', 20, {}, { right: EDGE }),
    ),
    toyShopButton(),
    ...makeoverButtons(),
    instantiateFrom('resources/prefabs/interface/championship-room-badge'),
    tasksButton({ unavailableInRooms: eventRooms }),
    taskPanel({ availableInRooms: eventRooms }),
    ...homeButtons(EVENT_ROOMS, { bottom: 30, left: EDGE }),
    ...homeButtons(EVENT_ROOMS_WITH_LIST, { bottom: 20, left: SIDE_OFFSET }),
  ];
  return node({
    name: 'InterfaceComponent',
    components: [
      make(interfaceComponent, {
        items: [...shownCounters, ...items, ...events.buttons],
        _offersInitComponent: [offers],
      }),
      filling(edge()),
    ],
    children: [
      row,
      node({ name: 'offersPlace', components: [offers, filling()] }),
      ...items,
      ...(tools ? [tools] : []),
    ],
  });
});
