export interface ChampionshipUser {
  /** Nobody can compete without one. */
  id: string | null;
  name: string;
  category: number;
}

/** What the championship asks of the game. */
export interface ChampionshipAdapter {
  getUserData(): ChampionshipUser;
  getCurrentScore(): number;
}
