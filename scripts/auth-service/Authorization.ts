/** One sign-in of the player, as the sign-in service holds it. */
export interface Authorization {
  /** Kind of sign-in, such as "device". */
  readonly type: string;
  /** The player's id with this kind of sign-in. */
  readonly userId: string;
  /** The provider's proof of the sign-in. */
  readonly payload?: unknown;
  /** What led the player to the game, if a portal reports it. */
  readonly ref?: unknown;
}

/** The part of the sign-in service that the player's record needs. */
export interface SignInService {
  getAuthorizations(): Authorization[];
  signIn(type: string): Promise<Authorization>;
  /** Signs out of all accounts if no type is given. */
  signOut(type?: string): Promise<unknown>;
}
