/** Remembers with which kinds of sign-in the player wants to be signed in. */
export interface AuthStorage {
  getAuthorizedProviders(): Promise<string[]>;
  addAuthorizedProvider(type: string): Promise<void>;
  removeAuthorizedProvider(type: string): Promise<void>;
}
