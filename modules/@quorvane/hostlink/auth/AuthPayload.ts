export interface AuthPayloadRecord {
  type: string;
  userId: string;
  payload?: Record<string, unknown>;
  ref?: Record<string, unknown>;
}

type Options = { [K in keyof AuthPayloadRecord]?: AuthPayloadRecord[K] | null };

/** One sign-in of the player. */
export class AuthPayload {
  static readonly DEFAULT_TYPE = 'unknown';
  static readonly DEFAULT_USERID = '';

  /** Kind of sign-in, such as "device". */
  readonly type: string;
  /** The player's id with this type of sign-in. */
  readonly userId: string;
  /** The provider's proof of the sign-in, or its data about the player. */
  readonly payload?: Record<string, unknown>;
  /** What led the player to the game, if a portal reports it. */
  readonly ref?: Record<string, unknown>;

  constructor({ type, userId, payload, ref }: Options = {}) {
    this.type = type ?? AuthPayload.DEFAULT_TYPE;
    this.userId = userId ?? AuthPayload.DEFAULT_USERID;
    this.payload = payload ?? undefined;
    this.ref = ref ?? undefined;
  }

  serialize(): AuthPayloadRecord {
    const { type, userId, payload, ref } = this;
    return { type, userId, payload, ref };
  }

  toJSON(): AuthPayloadRecord {
    return this.serialize();
  }
}
