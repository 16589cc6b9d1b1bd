/** Who speaks in dialogs; the number is stored in scenes. Names of room items call `Rirov` Robin. */
export const dialogCharacters = {
  Rirov: 0,
  Doravi: 1,
  Ravadu: 2,
  Lotty: 3,
  Annette: 4,
  Eve: 5,
  Tom: 6,
  Rudur: 7,
  Sheikh: 8,
  Karima: 9,
  Amber: 10,
  William: 11,
  Surfer: 12,
  Kiana: 13,
  Hakim: 14,
  Cheng: 15,
  Grannie: 16,
  Henry: 17,
  Cavalier: 18,
  Diego: 19,
  Margo: 20,
  Vincent: 21,
  Joan: 22,
  Emily: 23,
} as const;

export type DialogCharacter = keyof typeof dialogCharacters;
