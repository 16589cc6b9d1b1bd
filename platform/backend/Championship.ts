import type { Database } from './Database';
import { rivalsOf } from './rivals';

interface Entry {
  /** The number of the championship, counted since 1970. */
  period: number;
  name: string;
  score: number;
  /** Whether the game has confirmed that the player takes part. */
  qualified: boolean;
}

/** A participant: the id of his record, and the id that the standings show. */
export interface Entrant {
  id: string;
  userId: string;
}

/** Nobody can collect more, however fast he plays. */
const POINTS_AN_HOUR = 10_000;
/** Allowed from the start, as there may still be cups on the player's board. */
const POINTS_AT_ONCE = 5000;

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;
const PERIOD_LENGTH = 4 * DAY;

const startOf = (period: number): number => period * PERIOD_LENGTH;

/**
 * Championships follow each other without a pause. A player's first `sync` enters him for the current one.
 * When he has seen how it ended, he enters the one that runs by then.
 */
export class Championship {
  constructor(
    private readonly database: Database,
    private readonly now: () => number = Date.now,
  ) {}

  async sync(entrant: Entrant, name: string) {
    const entry = await this.enter(entrant, name);
    const status = {
      beginDate: startOf(entry.period),
      endDate: startOf(entry.period + 1),
      // Players can join until the end.
      endQualificationDate: startOf(entry.period + 1),
    };
    const profile = { qualified: entry.qualified };
    if (!this.isOver(entry)) return { status, profile };
    const resultLeaderboard = this.rank(entrant, entry);
    const { place, score } = resultLeaderboard.find(({ userId }) => userId === entrant.userId)!;
    return { status, profile, result: { place, score }, resultLeaderboard };
  }

  async getParticipants(entrant: Entrant) {
    const [entry] = await this.find(entrant);
    return entry ? this.rank(entrant, entry) : [];
  }

  /** Ignores what comes after the end, and limits the score to what the player can have reached by now. */
  async update(
    { id }: Entrant,
    { score, qualified, name }: { score?: number; qualified?: boolean; name: string },
  ) {
    await this.database.query(
      `UPDATE championship_entries
       SET name = $2, qualified = qualified OR $4,
         score = LEAST(COALESCE($3, score), floor(($6::float8 - entered_at) / ${HOUR} * ${POINTS_AN_HOUR}) + ${POINTS_AT_ONCE})
       WHERE player = $1 AND period = $5`,
      [id, name, score ?? null, qualified ?? false, this.period, this.now()],
    );
  }

  /** Returns false when nothing has ended or the end was confirmed before. */
  async confirmFinish({ id }: Entrant): Promise<boolean> {
    const confirmed = await this.database.query(
      `UPDATE championship_entries
       SET period = $2, entered_at = $3, score = 0, qualified = false
       WHERE player = $1 AND period < $2 RETURNING player`,
      [id, this.period, this.now()],
    );
    return confirmed.length > 0;
  }

  private get period(): number {
    return Math.floor(this.now() / PERIOD_LENGTH);
  }

  private isOver({ period }: Entry): boolean {
    return period < this.period;
  }

  private find({ id }: Entrant): Promise<Entry[]> {
    return this.database.query<Entry>(
      'SELECT period, name, score, qualified FROM championship_entries WHERE player = $1',
      [id],
    );
  }

  private async enter(entrant: Entrant, name: string): Promise<Entry> {
    await this.database.query(
      `INSERT INTO championship_entries (player, period, name, entered_at) VALUES ($1, $2, $3, $4)
       ON CONFLICT DO NOTHING`,
      [entrant.id, this.period, name, this.now()],
    );
    const [entry] = await this.find(entrant);
    return entry!;
  }

  /** Equal scores share a place. */
  private rank({ userId }: Entrant, entry: Entry) {
    const elapsed = Math.min(1, (this.now() - startOf(entry.period)) / PERIOD_LENGTH);
    const player = { userId, name: entry.name, score: entry.score };
    const all = [...rivalsOf(userId, entry.period, elapsed), player];
    return all
      .map((row) => ({ ...row, place: 1 + all.filter(({ score }) => score > row.score).length }))
      .sort((a, b) => a.place - b.place);
  }
}
