// Steps that run when the player signs in or out. So far the game only uses `UserManagerAuthHandler`; the
// others are for platforms to come.

import { system } from '@quorvane/stage';
import { requester } from '#scripts/backend/requester';
import { sdks } from '#scripts/sdks/sdks';
import type { Authorization } from './Authorization';

/** A step that follows the sign-in or sign-out of one account. Not used yet. */
export class BaseSingleAuthHandler {
  async onSignIn(_authorization: Authorization): Promise<void> {}
  async onSignOut(_providerType: string): Promise<void> {}
  /** Called when the game starts and can't sign in with the account that the player used before. */
  async onSignUpFail(): Promise<void> {}
}

/** Accepts a sign-in only if the backend does. Not used yet. */
export class VerifyAuthPayloadHandler extends BaseSingleAuthHandler {
  private readonly authEndpoint: string;

  constructor({ authEndpoint = '/auth' }: { authEndpoint?: string } = {}) {
    super();
    this.authEndpoint = authEndpoint;
  }

  override onSignIn({ type, userId, payload, ref }: Authorization): Promise<void> {
    return new Promise((resolve, reject) => {
      requester.post(this.authEndpoint, { type, userId, payload, ref }, (_result, failure) =>
        failure ? reject() : resolve(),
      );
    });
  }
}

/** Tells the game who is playing. Not used yet. */
export class SetUserInfoAuthPayloadHandler extends BaseSingleAuthHandler {
  override async onSignIn({ userId, type, ref }: Authorization): Promise<void> {
    note(userId, type, ref);
  }
  override async onSignOut(): Promise<void> {
    note(null, null, null);
  }
}

function note(userId: string | null, type: string | null, ref: unknown): void {
  sdks.social.setUserId(userId);
  sdks.social.setCurrentAuthProviderType(type);
  sdks.social.setRef(ref);
}

/** Offers the sign-out only while somebody is signed in. Not used yet. */
export class SetAvaliableSignOutPayloadHandler extends BaseSingleAuthHandler {
  override async onSignIn(): Promise<void> {
    sdks.social.setIsAvalibleSignOut(true);
  }
  override async onSignOut(): Promise<void> {
    sdks.social.setIsAvalibleSignOut(false);
  }
}

interface SignInDataStorage {
  setData(type: string, data: unknown): Promise<unknown>;
}

/** Makes the next sign-in ask for the account again. Not used yet. */
export class ClearOAuthProviderStorageAuthPayloadHandler extends BaseSingleAuthHandler {
  private readonly storage: SignInDataStorage;

  constructor({ storage }: { storage: SignInDataStorage }) {
    super();
    this.storage = storage;
  }

  override async onSignOut(providerType: string): Promise<void> {
    await this.storage.setData(providerType, null);
  }
}

/** Restarts the game for the player who signs in next. Not used yet. */
export class WebReloadGamePayloadHandler extends BaseSingleAuthHandler {
  override async onSignOut(): Promise<void> {
    system.restart();
  }
}

/** Not used yet. */
export class EmptyAuthPayloadsError extends Error {
  override readonly name = 'EmptyAuthPayloadsError';

  constructor(message = 'there is not one provider') {
    super(message);
  }
}

/** Does nothing: the user manager asks the sign-in service itself when it needs the sign-ins. */
export class UserManagerAuthHandler {
  async onSignIn(_authorizations: readonly Authorization[]): Promise<void> {}
  async onSignOut(_types: readonly string[]): Promise<void> {}
  async onSignUpFail(): Promise<void> {}
}
