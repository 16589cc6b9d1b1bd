import type { Subject, TextKey } from '#assets/locales/TextKey';
import { type ResourceName, resourcesEnum } from './general/resourcesEnum';
import { type RoomKey, rooms } from './meta/rooms';
import { twoWay } from './twoWay';

/** What the player can share with friends. */
export type Publication = Extract<Subject<'.message'>, `${string}Publication`>;

const roomKeys = twoWay(rooms);
const resourceNames = twoWay(resourcesEnum);
const roomOf = (id: number) => roomKeys[id] as RoomKey;

/**
 * Text keys of things that have a name or number of their own. Where the compiler knows all names, a new one
 * without a text fails here. The others are cast, and `tools/texts/texts.test.ts` checks them.
 */
export const textKeys = {
  roomTitle: (id: number): TextKey => `${roomOf(id)}Full`,
  /** On the card of a room in the journal. */
  roomTasks: (id: number) => `${roomOf(id)}TasksDescription` as TextKey,
  /** A room's own title for a task. If it has none, the task's `name` is the title. */
  roomTask: (room: number, task?: number) => `${roomOf(room)}.${task}` as TextKey,
  /** A list with the forms for one, for a few and for many. */
  resourceForms: (id: number): TextKey => `${resourceNames[id] as ResourceName}Plural`,
  item: (name: string) => name as TextKey,
  itemLine: (line: string) => `${line}-line` as TextKey,
  swimDayStage: (stage: number) => `swimDayWindowStage${stage}` as TextKey,
  offer: (id: string) => `${id}Name` as TextKey,
  /** Reminders that the phone shows. */
  reminder: (id: number, part: 'ticker' | 'title' | 'text') => `${id}-local-notification-${part}` as TextKey,
  /** Texts of a card season: for the album itself, a page, or a card. */
  cards: (season: string, part: string) => `${season}_collection_game_${part}` as TextKey,
};
