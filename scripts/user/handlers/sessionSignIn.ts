import type { SignInService } from '#scripts/auth-service/Authorization';
import type { Authorizations } from '../UserManagerHandler';

export const SESSION = 'session';

/** Signs in to the session provider anew; the hooks after this one see the new identity. */
export async function renewSession(authService: SignInService, all: Authorizations, prepare?: () => void) {
  await authService.signOut(SESSION);
  prepare?.();
  const renewed = await authService.signIn(SESSION);
  const place = all.findIndex(({ type }) => type === SESSION);
  if (place >= 0) all[place] = renewed;
}
