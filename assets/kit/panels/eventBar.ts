import { Layout, make, type Node, node, ScrollView } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { EventConfig } from '#scripts/configs/event-games/EventConfig';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { EventBarComponent } from '#scripts/merge-game/panels/event-bar/EventBarComponent';
import { EventBarElementComponent } from '#scripts/merge-game/panels/event-bar/EventBarElementComponent';
import { BattlePassEventInfoComponent } from '#scripts/meta/components/event-info/BattlePassEventInfoComponent';
import { EventInfoComponent } from '#scripts/meta/components/event-info/EventInfoComponent';
import { PointsEventInfoComponent } from '#scripts/meta/components/event-info/PointsEventInfoComponent';
import { RoomRelatedEventInfoComponent } from '#scripts/meta/components/event-info/RoomRelatedEventInfoComponent';
import { eventWidget, type Sign } from './eventWidget';
import { interfaceItem } from './interfaceItem';

const HEIGHT = 132;

/**
 * The events, keyed by the ids of their widgets, by which rewards find them. The battle passes come last.
 */
const WIDGETS = {
  // Misspelt, as in `interfaceItems.ts`.
  presiceThrowInfo: 'preciseThrow',
  halloweenInfo: 'halloween',
  xmasInfo: 'xmas',
  newYearInfo: 'newYear',
  swimDayInfo: 'swimDay',
  easterInfo: 'easter',
  gardenPartyInfo: 'gardenParty',
  officePartyInfo: 'officeParty',
  officePartyNewInfo: 'officePartyNew',
  makeover1Info: 'makeover1',
  makeover2Info: 'makeover2',
  makeover3Info: 'makeover3',
  makeoverRudur1Info: 'makeoverRudur1',
  makeoverRudur2Info: 'makeoverRudur2',
  makeoverRudur3Info: 'makeoverRudur3',
  artGalleryInfo: 'artGallery',
  artGallery2025Info: 'artGallery2025',
  photoGalleryInfo: 'photoGallery',
  springBattlePassEventInfo: 'springBattlePass',
  summerBattlePassEventInfo: 'summerBattlePass',
  autumnBattlePassEventInfo: 'autumnBattlePass',
  winterBattlePassEventInfo: 'winterBattlePass',
  midSeasonBattlePassEventInfo: 'midSeasonBattlePass',
} as const satisfies Record<string, keyof typeof EventIds>;

type EventName = (typeof WIDGETS)[keyof typeof WIDGETS];

/** What the widgets of events without levels show instead. */
const SIGNS: Partial<Record<EventName, Sign>> = {
  preciseThrow: { currency: 'preciseThrowDarts' },
  artGallery: { currency: 'artGalleryPoint' },
  artGallery2025: { currency: 'artGallery2025Point' },
  photoGallery: { currency: 'photoGalleryPoint' },
  easter: { emblem: 'easter' },
};

/** Passes also show safes. Events with a room show no level beyond the one for the room's next task. */
function infoOf(event: EventName): typeof EventInfoComponent {
  if (SIGNS[event]) return PointsEventInfoComponent;
  if (event.endsWith('BattlePass')) return BattlePassEventInfoComponent;
  const hasRoom = EventConfig[event]?.relatedRoomConfigId !== undefined;
  return hasRoom ? RoomRelatedEventInfoComponent : EventInfoComponent;
}

function levelOf(event: EventName): Sign {
  // Only for the type: every event that isn't in `SIGNS` has levels of its own.
  const { levelResourceType = resourcesEnum.experienceLevel } = EventConfig[event] ?? {};
  return { level: config.general.resources[levelResourceType] as ResourceName };
}

function widget([id, event]: [string, EventName], startPriority: number): Node {
  const root = eventWidget(EventIds[event], SIGNS[event] ?? levelOf(event), infoOf(event));
  root.name = id;
  return root.attach(interfaceItem(id)).attach(make(EventBarElementComponent, { startPriority }));
}

/** The timed events in a row. Those that aren't running are hidden; without any, the bar takes no room. */
export function eventBar(width: number, column: ScrollView): Node {
  const entries = Object.entries(WIDGETS);
  const widgets = entries.map((entry, index) => widget(entry, entries.length - index));
  const content = node({
    name: 'content',
    height: HEIGHT,
    anchorX: 0,
    x: -width / 2,
    components: [make(Layout, { type: 'row', spacingX: 12, resize: 'container' })],
    children: widgets,
  });
  const scroll = make(ScrollView, { content, horizontal: true, vertical: false });
  // Needs no mask: widgets that don't fit into the column are hidden behind the frame of the board.
  const row = node({ name: 'row', width, height: HEIGHT, components: [scroll], children: [content] });
  const bar = make(EventBarComponent, {
    _elements: widgets.map((each) => each.getComponent(EventBarElementComponent)!),
    _scroll: scroll,
    _verticalScroll: column,
    // Without events its height is 0, so that it takes no touches from what is above it.
    _view: row,
    _content: content,
  });
  const components = [interfaceItem('eventInfo'), bar];
  return node({ name: 'events', width, height: HEIGHT, components, children: [row] });
}
