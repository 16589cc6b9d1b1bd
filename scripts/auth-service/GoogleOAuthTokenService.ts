import { replyOf, type requester } from '#scripts/backend/requester';

/** Exchanges the code from Google's sign-in window for tokens. Not used yet. */
export class GoogleOAuthTokenService {
  private readonly requester: Pick<typeof requester, 'get'>;

  constructor(options: { requester: Pick<typeof requester, 'get'> }) {
    this.requester = options.requester;
  }

  getToken(code: string): Promise<unknown> {
    const path = `/auth/google/get-token?code=${encodeURIComponent(code)}`;
    // `false`: the payload isn't signed.
    return replyOf((done) => this.requester.get(path, done, 'json', false, 'v2'));
  }
}
