import { createSecretKey, type KeyObject, randomBytes, randomUUID } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { errors, jwtVerify, SignJWT } from 'jose';

/** An account that a player signs in with. */
export interface Account {
  type: string;
  userId: string;
}

/** One game that runs somewhere, and the player in front of it. */
export interface SignIn {
  id: string;
  accounts: readonly Account[];
  /** The records that it has seen, each with its state. A game may not write over a record that it has never seen. */
  known: Readonly<Record<string, number>>;
}

const SECRET_LENGTH = 32;
const ALGORITHM = 'HS256';

/** Signs and reads the tokens by which games are known again. */
export class SignIns {
  private readonly key: KeyObject;

  constructor(secret: Uint8Array) {
    this.key = createSecretKey(secret);
  }

  issue({ id, accounts, known }: SignIn): Promise<string> {
    return new SignJWT({ accounts, known })
      .setProtectedHeader({ alg: ALGORITHM })
      .setJti(id)
      .setExpirationTime('24h')
      .sign(this.key);
  }

  /** None for a token that is forged or damaged. */
  async read(token: string): Promise<{ signIn: SignIn; isExpired: boolean } | null> {
    try {
      const { payload } = await jwtVerify<SignIn>(token, this.key, { algorithms: [ALGORITHM] });
      return { signIn: signInFrom(payload), isExpired: false };
    } catch (error) {
      // Its signature was right.
      if (error instanceof errors.JWTExpired) return { signIn: signInFrom(error.payload), isExpired: true };
      if (error instanceof errors.JOSEError) return null;
      throw error;
    }
  }
}

const signInFrom = ({ jti, accounts, known }: Record<string, unknown>): SignIn =>
  ({ id: jti, accounts, known }) as SignIn;

export const newSignIn = (): SignIn => ({ id: randomUUID(), accounts: [], known: {} });

/**
 * The accounts that really are the player's. Nobody is asked yet, so all of them are; the place for the
 * providers' proofs, which come as `payload`.
 */
export async function proveAccounts(accounts: readonly Account[]): Promise<Account[]> {
  return accounts.filter(({ userId }) => userId).map(({ type, userId }) => ({ type, userId }));
}

/** From the setting, or one of the folder's own. Whoever has it can sign in as anybody. */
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
  // Renamed when it is whole: a part of it could be guessed.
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
