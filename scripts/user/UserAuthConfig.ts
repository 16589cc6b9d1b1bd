import type { AuthConfig } from './AuthConfig';

/** The kinds of sign-in whose accounts can belong to a record. */
export class UserAuthConfig {
  constructor(readonly config: readonly AuthConfig[] = []) {}
}
