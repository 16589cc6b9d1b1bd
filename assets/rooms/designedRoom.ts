import { Component, component, make, type Node } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { characters } from '#scripts/configs/meta/characters';
import { itemFeatures } from '#scripts/configs/meta/itemVocabulary';
import { cleansWholeRoom } from '#scripts/configs/meta/roomRecord';
import { rooms } from '#scripts/configs/meta/rooms';
import { stateTask } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { characterScale } from '#scripts/legacy/components/meta/items/characterScales';
import { perspectiveOf } from '#scripts/legacy/components/meta/items/roomPerspective';
import {
  DETAIL,
  depthOf,
  detailOf,
  type Fixed,
  isArea,
  isReplaced,
  layerOf,
  PERSON_HEIGHT,
  type Person,
  type RoomDesign,
  type Row,
  shellDetail,
  spotOf,
  staysWhenCleaned,
} from './art/design';
import type { Spot } from './art/space';
import { cardSamples } from './cardSamples';
import { type CharacterOptions, character } from './characters';
import { decoratedRoom, firstOf, JUNK_Z_INDEX, type Part, type RoomPlan } from './decoratedRoom';
import type { DrawnPlace } from './drawnView';
import type { RoomContent } from './roomModules';
import { visits } from './visits';

/** The units of these rooms, and of their stories, are twice as large as the screen's. */
const SCALE = 2;
/** A person's height in the skeleton. */
const SKELETON_HEIGHT = 252;

/** Scales the node that holds the room, from which the scene reads the room's scale. */
@component('roomMeasure')
class RoomMeasure extends Component {
  override onLoad(): void {
    if (this.node.parent) this.node.parent.scale = SCALE;
  }
  override onDestroy(): void {
    if (this.node.parent) this.node.parent.scale = 1;
  }
}

interface Extras
  extends Partial<
    Pick<
      RoomPlan,
      'story' | 'spawnPoints' | 'hangers' | 'dirtInterval' | 'cleaningSpots' | 'endSpots' | 'highFiveSpot'
    >
  > {
  /** Options that replace those which everybody in the room gets. */
  people?: Partial<Record<Person, CharacterOptions>>;
  /** What moves on a thing, keyed by the thing's name. */
  moving?: Readonly<Record<string, DrawnPlace['moving']>>;
}

/**
 * Returns the tasks that clean a room bit by bit: those before the first thing to choose, but at least one.
 * Empty if one task cleans the whole room.
 */
function cleaningTasks(room: keyof typeof rooms): number[] {
  const tasks = Object.entries(config.meta.roomsConfig[rooms[room]].tasks);
  if (tasks.some(([, task]) => cleansWholeRoom(task))) return [];
  const firstChoice = tasks.findIndex(([, { itemsGroups }]) => itemsGroups.length > 0);
  return tasks.slice(0, Math.max(firstChoice, 1)).map(([id]) => Number(id));
}

/** Returns the task that removes the old furniture before the dirt, if there is one. */
const emptyingTask = (room: keyof typeof rooms): number | undefined => {
  const tasks = Object.entries(config.meta.roomsConfig[rooms[room]].tasks);
  const [id] = tasks.find(([, { name }]) => name === 'removeOldFurnitureMetaTask') ?? [];
  return id === undefined ? undefined : Number(id);
};

const designers: readonly string[] = ['Doravi', 'Robin'];

/** Returns the options of a person who comes and goes with the story, or none if `visits` has no row. */
function visitor(room: keyof typeof rooms, name: Person): CharacterOptions {
  const steps = visits[room]?.[name];
  return steps
    ? {
        // Room owners who aren't designers are hidden while the room is being decorated.
        isDesigner: true,
        isAlwaysHidden: false,
        stateSystem: true,
        trackByRoomTutorialStep: true,
        activeOnLoad: steps[0] === 0,
        // The person comes with the first step, leaves with the second, and so on.
        stateTask: steps.map((tutorialStep, i) => new stateTask({ tutorialStep, active: i % 2 === 0 })),
      }
    : {};
}

function placeOf(
  room: keyof typeof rooms,
  design: RoomDesign,
  { moving = {}, hangers }: Extras,
  [name, row]: [string, Row],
  index: number,
): DrawnPlace {
  const { floor, horizon } = design.space;
  const [x, y] = spotOf(design, row);
  const isMovable = firstOf(room, name).features.includes(itemFeatures.movable);
  // On a wall, things don't get larger towards the front.
  const sizedBy = isMovable && y < floor ? (perspectiveOf(rooms[room]).factor * (horizon - y)) / horizon : 1;
  return {
    x,
    y,
    layer: layerOf(row),
    scale: 1 / detailOf(row),
    sizedBy,
    // If two things are equally near, the one from the later row is in front.
    foot: row.how === 'hangs' ? 0 : depthOf(row) - index / 100 - y,
    isSide: isArea(row),
    isOneOfMany: Boolean(hangers && isMovable && row.how === 'hangs'),
    sample: cardSamples[room]?.[name],
    ...(moving[name] && { moving: moving[name] }),
  };
}

function fixedPart(design: RoomDesign, [picture, row]: [string, Fixed]): Part {
  const [x, y] = spotOf(design, row);
  const { fromTask, untilTask, isInFront } = row;
  // In front of everything, or behind all furniture of their layer. There, nearer things are drawn later.
  const zIndex = isInFront ? 26_000 : 1000 * layerOf(row) - 100 - depthOf(row) / 10;
  const scale = 1 / detailOf(row);
  return { picture, x, y, scale, zIndex, ...(fromTask && { fromTask }), ...(untilTask && { untilTask }) };
}

/** Returns what is there before the player has chosen anything, and how it disappears. */
function oldParts(
  room: keyof typeof rooms,
  design: RoomDesign,
): Pick<RoomPlan, 'scenery' | 'oldWhenEmpty' | 'oldUntilReplaced' | 'junk' | 'dirt'> {
  const former = Object.entries(design.things)
    .filter(([, { before, isUnseen }]) => before !== 'nothing' && !isUnseen)
    .sort(([, a], [, b]) => depthOf(b) - depthOf(a));
  const namesOf = (rows: typeof former) => rows.map(([name]) => name);
  const staying = former.filter(([, row]) => staysWhenCleaned(row));
  const junk = former.filter(([, row]) => !staysWhenCleaned(row));
  const dirt = (design.ruin === 'lived' ? [] : [1, 2, 3]).map(
    (i): Part => ({
      picture: `dirt-${i}`,
      scale: 1 / DETAIL.rough,
      // Puddles and sand are on the ground, behind everything that stands there.
      ...(i === 3 && ['flood', 'sand'].includes(design.ruin) && { zIndex: JUNK_Z_INDEX - 200 }),
    }),
  );
  const work = cleaningTasks(room);
  // The task with which the old things in `junk` disappear. Without one, the first cleaning removes them.
  const emptying = work.at(-1) ?? emptyingTask(room);
  const junkUntilTask = junk.map(([name, row]) => ({
    ...fixedPart(design, [`things/${name}-0`, row]),
    untilTask: emptying,
  }));
  const dirtUntilTasks = dirt.map((part, i) => ({
    zIndex: JUNK_Z_INDEX + i,
    ...part,
    untilTask: work[Math.min(i, work.length - 1)],
  }));
  return {
    scenery: [...(emptying ? junkUntilTask : []), ...(work.length > 0 ? dirtUntilTasks : [])],
    oldWhenEmpty: namesOf(staying.filter(([, row]) => !isReplaced(row))),
    oldUntilReplaced: namesOf(staying.filter(([, row]) => isReplaced(row))),
    junk: emptying ? [] : namesOf(junk),
    dirt: work.length > 0 ? [] : dirt.map((part) => [part]),
  };
}

/** Darkness covers floor and walls, but nothing that hangs on them. */
const darknessPart = ({ fromTask }: NonNullable<RoomDesign['darkness']>): Part => ({
  picture: 'darkness',
  scale: 2,
  zIndex: 8800,
  ...(fromTask && { fromTask }),
});

/** Builds a room from its design; `extras` has what only this room can do. */
export function designedRoom(room: keyof typeof rooms, design: RoomDesign, extras: Extras = {}): RoomContent {
  const { space, things, fixed, people, guests = {}, darkness, windows = [] } = design;
  const { personHeight = PERSON_HEIGHT } = design;
  // -1 stands for everybody who has no size of their own.
  const figure = personHeight / SKELETON_HEIGHT / characterScale(rooms[room], -1);
  const standing = Object.entries({ ...people, ...guests }) as [Person, Spot][];
  const nodes = (): Node[] =>
    standing.map(([name, [x, y]]) =>
      character(`Character_${name}` as keyof typeof characters, x, y, {
        // Guests, too: anybody else would leave once all tasks of the room are done.
        isRoomOwner: true,
        isDesigner: designers.includes(name),
        size: figure,
        isAlwaysHidden: name in guests,
        ...visitor(room, name),
        ...extras.people?.[name],
      }),
    );
  const places = Object.fromEntries(
    Object.entries(things).map((row, index) => [row[0], placeOf(room, design, extras, row, index)]),
  );
  const { scenery: old, ...formerThings } = oldParts(room, design);
  const { Doravi = [-60, -200], Robin = [60, -200] } = people;
  return {
    places,
    figure,
    room: decoratedRoom({
      room,
      places,
      scale: SCALE,
      measure: () => make(RoomMeasure),
      ground: { top: space.floor - 5, bottom: -265, width: 1150, depth: space.horizon },
      scenery: [
        { picture: 'shell', scale: 1 / shellDetail(design) },
        ...(windows.length > 0 ? [{ picture: 'windows', scale: 1 / DETAIL.thing, zIndex: 5900 }] : []),
        ...Object.entries(fixed).map((row) => fixedPart(design, row)),
        ...old,
        { picture: 'light', scale: 2, zIndex: 25_000 },
        ...(darkness ? [darknessPart(darkness)] : []),
      ],
      ...formerThings,
      cleaningSpots: [
        [-250, -150],
        [250, -150],
        [-120, -215],
        [120, -215],
      ],
      endSpots: [Doravi, Robin],
      highFiveSpot: [0, -180],
      highFiveSize: personHeight / SKELETON_HEIGHT,
      ...extras,
      // Replaces `extras.people`, which only has options.
      people: nodes,
    }),
  };
}
