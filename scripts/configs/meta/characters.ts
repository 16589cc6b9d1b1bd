import type { DecoratedRoom } from '../roomTasksMetaConfigs/roomTaskLists';
import { profiledRooms, roomProfiles } from './roomProfiles';

/** Saved games contain these ids. */
const ids = {
  Character_Doravi: 1,
  Character_Robin: 2,
  Character_Rudur: 3,
  Character_Ravadu: 4,
  Character_Amber: 5,
  Character_Annette: 6,
  Character_Eve: 7,
  Character_Tom: 8,
  Character_Sheikh: 9,
  Character_Karima: 10,
  Character_William: 11,
  Character_Surfer: 12,
  Character_Kiana: 13,
  Character_Hakim: 14,
  Character_Cheng: 15,
  Character_Grannie: 16,
  Character_Diego: 17,
  Character_Margo: 18,
  Character_Vincent: 19,
  Character_Joan: 20,
  Character_Emily: 21,
  Character_Lotty: 22,
  Character_Cat: 23,
  Character_Turtle: 24,
  Character_Bird: 25,
  Character_Camel: 26,
  Character_Raccoon: 27,
  Character_Chicken: 28,
  Character_Party_Office_Doravi: 29,
  Character_Party_Office_Robin: 30,
  Character_Party_Office_Rudur: 31,
  Character_Party_Garden_Amber: 32,
  // A character like the others, in spite of its name.
  Farm_Competition_Horse_0: 101,
};

type CharacterItem = keyof typeof ids;

/** "Rudur" for `Character_Rudur`. */
export type PersonName<Item = CharacterItem> = Item extends `Character_${infer Name}` ? Name : Item;

interface Character {
  id: number;
  rooms: DecoratedRoom[];
}

/** Doravi and Robin can stand in all rooms but those of the makeovers, which only show the client. */
const everywhere = profiledRooms.filter((room) => !room.startsWith('makeover'));

function roomsOf(item: string): DecoratedRoom[] {
  if (item === 'Character_Doravi' || item === 'Character_Robin') return everywhere;
  const name = item.replace('Character_', '') as PersonName;
  return profiledRooms.filter((room) => roomProfiles[room].people.includes(name));
}

/** Who can stand in which room. */
export const characters = Object.fromEntries(
  Object.entries(ids).map(([item, id]) => [item, { id, rooms: roomsOf(item) }]),
) as Record<CharacterItem, Character>;
