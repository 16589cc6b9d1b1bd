import type { Subject, TextKey } from '#assets/locales/TextKey';
import { type ResourceName, resourcesEnum } from './general/resourcesEnum';
import { type RoomKey, rooms } from './meta/rooms';
import { twoWay } from './twoWay';

/** What the player shows to his friends. */
export type Publication = Extract<Subject<'.message'>, `${string}Publication`>;

const roomKeys = twoWay(rooms);
const resourceNames = twoWay(resourcesEnum);
const roomOf = (id: number) => roomKeys[id] as RoomKey;

/**
 * The texts of things that are known by a name or number of their own. Where all names are known to the compiler, a
 * new one without its text fails here; `tools/texts/texts.test.ts` looks after the others, which are cast.
 */
export const textKeys = {
  roomTitle: (id: number): TextKey => `${roomOf(id)}Full`,
  /** On the card of a room in the journal. */
  roomTasks: (id: number) => `${roomOf(id)}TasksDescription` as TextKey,
  /** Many rooms share the name of a task, and some have better words for it. */
  roomTask: (room: number, task?: number) => `${roomOf(room)}.${task}` as TextKey,
  /** A list: for one, for a few and for many. */
  resourceForms: (id: number): TextKey => `${resourceNames[id] as ResourceName}Plural`,
  item: (name: string) => name as TextKey,
  itemLine: (line: string) => `${line}-line` as TextKey,
  swimDayStage: (stage: number) => `swimDayWindowStage${stage}` as TextKey,
  offer: (id: string) => `${id}Name` as TextKey,
  /** Reminders that the phone shows. */
  reminder: (id: number, part: 'ticker' | 'title' | 'text') => `${id}-local-notification-${part}` as TextKey,
  /** Of a card season: the album itself, a page, or a card. */
  cards: (season: string, part: string) => `${season}_collection_game_${part}` as TextKey,
};
