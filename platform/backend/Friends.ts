import { MESSAGES } from '#scripts/configs/constants/MessageConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { UserPlatformConstants } from '#scripts/user/UserPlatform';
import type { Database, Queries } from './Database';
import type { Json } from './json';
import { neighbours } from './neighbours';
import { Refusal } from './Refusal';

const { DEVICE_PLATFORM_KEY } = UserPlatformConstants;
const { SEND_ENERGY, REQUEST_ENERGY, RECEIVE_ENERGY } = MESSAGES;

/** By message type: how many more the player may send today, and to whom. */
type Limits = Record<string, { messageCount: number; users: string[] }>;

const DAY = 24 * 60 * 60 * 1000;
/** Messages of one type that a player may send in a day. */
const DAILY_LIMIT = 5;
/** Days after which a neighbour sends the next present unasked. */
const PRESENT_INTERVAL = 3;
/** Days after which a neighbour asks for the next present. */
const REQUEST_INTERVAL = 6;

/** The level in a player's record. Only numbers count: a game may have stored a text there, of any length. */
const LEVEL_PATH = `$.resources."${resourcesEnum.experienceLevel}" ? (@.type() == "number")`;

/** The deed of having read a neighbour's message of this type. */
const readingOf = (type: string): string => `read ${type}`;

/** A player's friends: made-up neighbours who send presents, ask for some and give when they are asked. */
export class Friends {
  constructor(
    private readonly database: Database,
    private readonly now: () => number = Date.now,
  ) {}

  async getMessages(playerId: string): Promise<Json[]> {
    const today = await this.loadToday(playerId);
    const updatedAt = new Date(today.day * DAY).toISOString();
    return [SEND_ENERGY, REQUEST_ENERGY].flatMap((type) =>
      today.unread(type).map((userFrom) => ({ userFrom, userTo: playerId, type, updatedAt })),
    );
  }

  async getLimits(playerId: string, types: readonly string[], users: readonly string[]): Promise<Limits> {
    return limitsOf(await this.loadToday(playerId), types, users);
  }

  /** Sends the message to all of the users or to none. */
  async send(playerId: string, type: string, users: readonly string[]): Promise<void> {
    await this.database.transaction(async (queries) => {
      const today = await this.loadToday(playerId, queries);
      const limit = limitsOf(today, [type], users)[type]!;
      const isWithin =
        users.length <= limit.messageCount && users.every((user) => limit.users.includes(user));
      if (!isWithin) throw new Refusal(0, 'Daily limit reached');
      await note(queries, playerId, users, type, today.day);
    });
  }

  async read(playerId: string, type: string, users: readonly string[]): Promise<void> {
    const today = await this.loadToday(playerId);
    const writers = today.unread(type).filter((neighbour) => users.includes(neighbour));
    await note(this.database, playerId, writers, readingOf(type), today.day);
  }

  /**
   * Sorted by level, the highest first. The player appears under one of his own accounts. `platformKey` is
   * where the game looks for the ids.
   */
  async getChart(playerId: string, ids: readonly string[], platformKey: string = DEVICE_PLATFORM_KEY) {
    const [self] = await this.database.query<{ id: string; level: number | null }>(
      `SELECT user_id AS id, jsonb_path_query_first(record, $3::jsonpath) AS level
       FROM accounts JOIN players ON players.id = player WHERE player = $1 AND user_id = ANY($2) LIMIT 1`,
      [playerId, [...ids], LEVEL_PATH],
    );
    const known = neighbours.filter(({ id }) => ids.includes(id));
    const rows = known.map(({ id, level }) => ({ playerId: id, id, level }));
    if (self) rows.push({ playerId, id: self.id, level: self.level ?? 0 });
    const chart = rows
      .sort((a, b) => b.level - a.level)
      .map(({ playerId: _id, id, level }) => ({
        _id,
        [platformKey]: id,
        resources: { [resourcesEnum.experienceLevel]: level },
      }));
    return { chart, selfPosition: chart.findIndex(({ _id }) => _id === playerId) };
  }

  private async loadToday(playerId: string, queries: Queries = this.database): Promise<Today> {
    const day = Math.floor(this.now() / DAY);
    const deeds = await queries.query<{ neighbour: string; deed: string }>(
      'SELECT neighbour, deed FROM neighbourly WHERE player = $1 AND day = $2',
      [playerId, day],
    );
    return new Today(day, deeds);
  }
}

/** What neighbours write to a player today, and his own deeds: the messages that he sent or read. */
class Today {
  constructor(
    readonly day: number,
    private readonly deeds: readonly { neighbour: string; deed: string }[],
  ) {}

  /** Neighbours to whom the player has sent this message, or whose message he has read. */
  done(deed: string): string[] {
    return this.deeds.filter((one) => one.deed === deed).map(({ neighbour }) => neighbour);
  }

  /** Neighbours whose message of that type is still unread. */
  unread(type: string): string[] {
    return this.writers(type).filter((id) => !this.done(readingOf(type)).includes(id));
  }

  /** Neighbours who write such a message today. They take turns, but send energy whenever asked. */
  writers(type: string): string[] {
    const whoseTurn = (interval: number, shift: number): string[] =>
      neighbours.filter((_, index) => (index + this.day + shift) % interval === 0).map(({ id }) => id);
    // Shifted by a day, so that nobody sends a present and asks for one on the same day.
    if (type === REQUEST_ENERGY) return whoseTurn(REQUEST_INTERVAL, 1);
    if (type !== SEND_ENERGY) return [];
    return [...new Set([...whoseTurn(PRESENT_INTERVAL, 0), ...this.done(REQUEST_ENERGY)])];
  }
}

function limitsOf(today: Today, types: readonly string[], users: readonly string[]): Limits {
  const open = new Map<string, (user: string) => boolean>([
    [SEND_ENERGY, (user) => !today.done(SEND_ENERGY).includes(user)],
    // Neighbours who have already sent energy aren't asked for it.
    [REQUEST_ENERGY, (user) => !today.writers(SEND_ENERGY).includes(user)],
    // Sent when the player takes a present, and allowed until that is marked as read: a game that was closed
    // in between sends it again.
    [RECEIVE_ENERGY, (user) => today.unread(SEND_ENERGY).includes(user)],
  ]);
  // A request may repeat one friend and one type a hundred times. Comparing them all would hold up everybody.
  const known = [...new Set(users)].filter((user) => neighbours.some(({ id }) => id === user));
  return Object.fromEntries(
    [...new Set(types)].map((type) => {
      const used = today.done(type === RECEIVE_ENERGY ? readingOf(SEND_ENERGY) : type).length;
      const isOpen = open.get(type) ?? (() => false);
      return [type, { messageCount: Math.max(0, DAILY_LIMIT - used), users: known.filter(isOpen) }];
    }),
  );
}

/** Stores what the player did today and deletes the entries of other days. */
async function note(
  queries: Queries,
  playerId: string,
  users: readonly string[],
  deed: string,
  day: number,
): Promise<void> {
  await queries.query('DELETE FROM neighbourly WHERE player = $1 AND day <> $2', [playerId, day]);
  await queries.query(
    'INSERT INTO neighbourly SELECT $1, unnest($2::text[]), $3, $4 ON CONFLICT DO NOTHING',
    [playerId, [...users], deed, day],
  );
}
