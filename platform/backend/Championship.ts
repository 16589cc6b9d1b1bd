import type { Database } from './Database';
import { rivalsOf } from './rivals';

interface Entry {
  period: number;
  name: string;
  score: number;
  qualified: boolean;
  last_score: number;
}

const DAY = 24 * 60 * 60 * 1000;
const LENGTH = 4 * DAY;

const startOf = (period: number): number => period * LENGTH;

/**
 * Championships follow each other without a pause. A player enters the present one with his first question, and the
 * next one when he has seen how his own has ended.
 */
export class Championship {
  constructor(
    private readonly database: Database,
    private readonly now: () => number = Date.now,
  ) {}

  async sync(player: string, name: string) {
    const entry = await this.enter(player, name);
    const status = {
      beginDate: startOf(entry.period),
      endDate: startOf(entry.period + 1),
      endQualificationDate: startOf(entry.period + 1),
    };
    const profile = { qualified: entry.qualified };
    if (!this.isOver(entry)) return { status, profile };
    const resultLeaderboard = this.rank(player, entry);
    const { place, score } = resultLeaderboard.find(({ userId }) => userId === player)!;
    return { status, profile, result: { place, score }, resultLeaderboard };
  }

  async getParticipants(player: string) {
    const [entry] = await this.find(player);
    return entry ? this.rank(player, entry) : [];
  }

  /** What comes after the end doesn't count. */
  async update(
    player: string,
    { score, qualified, name }: { score?: number; qualified?: boolean; name: string },
  ) {
    await this.database.query(
      `UPDATE championship_entries SET name = $2, score = COALESCE($3, score), qualified = qualified OR $4
      WHERE player = $1 AND period = $5`,
      [player, name, score ?? null, qualified ?? false, this.period],
    );
  }

  /** False when nothing has ended, or it was confirmed before. */
  async confirmFinish(player: string): Promise<boolean> {
    const confirmed = await this.database.query(
      `UPDATE championship_entries SET period = $2, last_score = score, score = 0, qualified = false
      WHERE player = $1 AND period < $2 RETURNING player`,
      [player, this.period],
    );
    return confirmed.length > 0;
  }

  private get period(): number {
    return Math.floor(this.now() / LENGTH);
  }

  private isOver({ period }: Entry): boolean {
    return period < this.period;
  }

  private find(player: string): Promise<Entry[]> {
    return this.database.query<Entry>('SELECT * FROM championship_entries WHERE player = $1', [player]);
  }

  private async enter(player: string, name: string): Promise<Entry> {
    await this.database.query(
      'INSERT INTO championship_entries (player, period, name) VALUES ($1, $2, $3) ON CONFLICT DO NOTHING',
      [player, this.period, name],
    );
    const [entry] = await this.find(player);
    return entry!;
  }

  /** Equal scores share a place. */
  private rank(player: string, entry: Entry) {
    const elapsed = Math.min(1, (this.now() - startOf(entry.period)) / LENGTH);
    const own = { userId: player, name: entry.name, score: entry.score };
    const all = [...rivalsOf(player, entry.period, elapsed, entry.last_score), own];
    return all
      .map((one) => ({ ...one, place: 1 + all.filter(({ score }) => score > one.score).length }))
      .sort((a, b) => a.place - b.place);
  }
}
