import { sdks } from '#scripts/sdks/sdks';
import type { Authorization } from './Authorization';
import { BaseSingleAuthHandler } from './BaseSingleAuthHandler';

/** Lets the game know who plays. */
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
