export interface ChampionshipUser {
  /** Null as long as the player has none; he can't compete until then. */
  id: string | null;
  name: string;
  /** A `ChampionshipCategory`. Players only compete with others of the same one. */
  category: number;
}

/** What the championship asks of the game. */
export interface ChampionshipAdapter {
  getUserData(): ChampionshipUser;
  getCurrentScore(): number;
}
