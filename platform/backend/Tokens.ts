import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Account } from './checks';

const DAY = 24 * 60 * 60 * 1000;

/** Tokens say with which accounts a player has signed in. They are signed with a secret that never leaves the folder. */
export class Tokens {
  private readonly secret: Buffer;

  constructor(folder: string) {
    const file = join(folder, 'secret');
    mkdirSync(folder, { recursive: true });
    if (!existsSync(file)) writeFileSync(file, randomBytes(32), { mode: 0o600 });
    this.secret = readFileSync(file);
  }

  issue(accounts: readonly Account[], now = Date.now()): string {
    const claims = Buffer.from(JSON.stringify({ accounts, until: now + DAY })).toString('base64url');
    return `${claims}.${this.sign(claims).toString('base64url')}`;
  }

  /** None for a token that is forged, damaged or too old. */
  read(token: string, now = Date.now()): Account[] {
    const [claims = '', signature = ''] = token.split('.');
    const given = Buffer.from(signature, 'base64url');
    const right = this.sign(claims);
    if (given.length !== right.length || !timingSafeEqual(given, right)) return [];
    const { accounts, until } = JSON.parse(Buffer.from(claims, 'base64url').toString()) as {
      accounts: Account[];
      until: number;
    };
    return now < until ? accounts : [];
  }

  private sign(claims: string): Buffer {
    return createHmac('sha256', this.secret).update(claims).digest();
  }
}
