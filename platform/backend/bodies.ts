import { UserPlatformConstants } from '#scripts/user/UserPlatform';

/** JSON schema of a short text. PostgreSQL can't store the character U+0000. */
export const name = (maxLength: number) => ({
  type: 'string',
  minLength: 1,
  maxLength,
  pattern: '^[^\\0]*$',
});

export const account = {
  type: 'object',
  required: ['type', 'userId'],
  properties: { type: name(50), userId: name(500) },
};

/** Nobody has more than one of each kind. */
export const accounts = {
  type: 'array',
  // A phone may have no user for one kind, and its other accounts still count.
  items: { ...account, properties: { ...account.properties, userId: { ...name(500), minLength: 0 } } },
  maxItems: Object.keys(UserPlatformConstants).length,
};

export const record = {
  type: 'object',
  properties: {
    _updateCount: { type: 'integer', minimum: 0, maximum: Number.MAX_SAFE_INTEGER },
    // Saving copies them. With a long text in their place, that would hold up everybody for seconds.
    params: { type: 'object' },
  },
};

/** The game's `requester` wraps what it sends. Signed purchases aren't accepted here. */
export const purchase = {
  type: 'object',
  required: ['payload'],
  properties: {
    jwt: { enum: [false, null] },
    payload: {
      type: 'object',
      required: ['userId', 'productId', 'transactionId'],
      properties: { userId: name(24), productId: name(200), transactionId: name(1000) },
    },
  },
};

export const object = (properties: Record<string, object>) => ({
  type: 'object',
  required: Object.keys(properties),
  properties,
});

export const championshipEntry = {
  type: 'object',
  required: ['name'],
  properties: {
    name: name(100),
    score: { type: 'integer', minimum: 0, maximum: 1_000_000_000 },
    qualified: { type: 'boolean' },
  },
};
