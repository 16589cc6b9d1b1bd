import { createHmac, createSecretKey, type KeyObject, randomBytes, randomUUID } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { errors, jwtVerify, SignJWT } from 'jose';
import type { Database } from './Database';

/** An account that a player signs in with. */
export interface Account {
  type: string;
  userId: string;
}

/** A running game and the player who is signed in to it. */
export interface SignIn {
  id: string;
  accounts: readonly Account[];
  /**
   * By the record's id, the number of the state that the game last saw. Every change raises this number. The
   * game can't overwrite a record that it has never seen.
   */
  known: Readonly<Record<string, number>>;
}

const SECRET_LENGTH = 32;
const ALGORITHM = 'HS256';

/** Signs and reads the tokens by which the backend recognises games. */
export class SignIns {
  private readonly key: KeyObject;
  private isWarned = false;

  constructor(
    secret: Uint8Array,
    private readonly database: Pick<Database, 'name'>,
    private readonly log: (line: string) => void = console.log,
  ) {
    this.key = createSecretKey(secret);
  }

  issue({ id, accounts, known }: SignIn): Promise<string> {
    // Games notice by it that their record was in another database. A new secret changes it, too, as owners set one
    // when they restore a backup.
    const kid = createHmac('sha256', this.key).update(this.database.name).digest('base64url');
    return new SignJWT({ accounts, known })
      .setProtectedHeader({ alg: ALGORITHM, kid })
      .setJti(id)
      .setExpirationTime('24h')
      .sign(this.key);
  }

  /** Returns null for a forged or damaged token. */
  async read(token: string): Promise<{ signIn: SignIn; isExpired: boolean } | null> {
    try {
      const { payload } = await jwtVerify<SignIn>(token, this.key, { algorithms: [ALGORITHM] });
      return { signIn: signInFrom(payload), isExpired: false };
    } catch (error) {
      // An expired token has still passed the check of its signature.
      if (error instanceof errors.JWTExpired) return { signIn: signInFrom(error.payload), isExpired: true };
      if (error instanceof errors.JWSSignatureVerificationFailed) this.warn();
      if (error instanceof errors.JOSEError) return null;
      throw error;
    }
  }

  /** Backends with different secrets refuse each other's players, and nothing else in the log would tell why. */
  private warn(): void {
    if (this.isWarned) return;
    this.isWarned = true;
    this.log(
      'A player was signed in with another BACKEND_SECRET. After a change that is normal, but all backends need the same one.',
    );
  }
}

const signInFrom = ({ jti, accounts, known }: Record<string, unknown>): SignIn =>
  ({ id: jti, accounts, known }) as SignIn;

export const newSignIn = (): SignIn => ({ id: randomUUID(), accounts: [], known: {} });

/**
 * Returns the accounts that really are the player's. So far all that have an id pass. To verify them, check
 * the sign-in providers' proofs here, which games send as `payload`. The type `device` has none and must pass:
 * only the player's phone knows its id.
 */
export async function verifyAccounts(accounts: readonly Account[]): Promise<Account[]> {
  return accounts.filter(({ userId }) => userId).map(({ type, userId }) => ({ type, userId }));
}

/** Returns the secret from the setting or the folder. With it, anybody can sign in as any player. */
export function readSecret(folder: string, setting = ''): Uint8Array {
  if (setting) {
    if (setting.length < SECRET_LENGTH) {
      throw new Error(`BACKEND_SECRET is too short: it needs ${SECRET_LENGTH} characters`);
    }
    return new TextEncoder().encode(setting);
  }
  const file = join(folder, 'secret');
  const stored = readIfThere(file);
  if (stored?.length === SECRET_LENGTH) return stored;
  const secret = randomBytes(SECRET_LENGTH);
  mkdirSync(folder, { recursive: true });
  // Renamed only once it is complete, as a partly written secret could be guessed.
  writeFileSync(`${file}.new`, secret, { mode: 0o600, flush: true });
  renameSync(`${file}.new`, file);
  return secret;
}

function readIfThere(file: string): Buffer | null {
  try {
    return readFileSync(file);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return null;
    throw error;
  }
}
