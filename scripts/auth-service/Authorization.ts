/** One sign-in of the player, as the sign-in service holds it. */
export interface Authorization {
  /** Kind of sign-in, such as "device". */
  readonly type: string;
  /** The player's id there. */
  readonly userId: string;
  /** What the provider proves it with. */
  readonly payload?: unknown;
  /** Where the player came from. */
  readonly ref?: unknown;
}

/** What the player's record needs of the sign-in service. */
export interface SignInService {
  getAuthorizations(): Authorization[];
  signIn(type: string): Promise<Authorization>;
  signOut(type?: string): Promise<unknown>;
}
