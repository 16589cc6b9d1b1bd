let token = '';

/**
 * Proves to the backend who plays. The backend gives a new one with its answers and every later request
 * shows it. It is never stored: the next start signs in again.
 */
export const playerToken = {
  /** For the headers of a request to the backend, and to no other host. */
  header: (): Record<string, string> => (token ? { Authorization: `Bearer ${token}` } : {}),

  /** Takes the one that an answer brings. */
  takeFrom(reply: unknown): void {
    const given = (reply as { token?: unknown } | null)?.token;
    if (typeof given === 'string' && given) token = given;
  },

  forget(): void {
    token = '';
  },
};
