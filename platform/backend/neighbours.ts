export interface Neighbour {
  /** Also the id in the social network. */
  id: string;
  name: string;
  level: number;
  /** Address of the picture within the game. */
  photo: string;
}

/** The neighbours' levels. */
const people = {
  Grannie: 31,
  Cheng: 27,
  Margo: 24,
  Henry: 21,
  Amber: 18,
  Lotty: 15,
  Kiana: 12,
  Tom: 9,
  Joan: 7,
  Diego: 5,
  Karima: 3,
  Vincent: 2,
};

/** Made-up friends for every player, so that nobody has to play alone. */
export const neighbours: readonly Neighbour[] = Object.entries(people).map(([name, level]) => ({
  id: `neighbour-${name.toLowerCase()}`,
  name,
  level,
  photo: `resources/characters/${name}/icons/${name}-1`,
}));
