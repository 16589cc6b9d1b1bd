export interface ChampionshipUser {
  /** Null as long as the player has none; he can't compete until then. */
  id: string | null;
  name: string;
  /** Players only compete with others of their category. */
  category: number;
}

/** What the championship asks of the game. */
export interface ChampionshipAdapter {
  getUserData(): ChampionshipUser;
  getCurrentScore(): number;
}
