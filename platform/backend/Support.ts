import type { Database } from './Database';
import type { Json } from './json';

/** Gifts and news for single players. Whoever supports them writes these into the table. */
export class Support {
  constructor(private readonly database: Database) {}

  async getMessages(playerId: string): Promise<Json[]> {
    const messages = await this.database.query<{ id: string; message: Json }>(
      'SELECT id, message FROM messages WHERE player = $1 ORDER BY created_at, id',
      [playerId],
    );
    return messages.map(({ id, message }) => ({ ...message, _id: id }));
  }

  async process(playerId: string, messageId: string): Promise<void> {
    await this.database.query('DELETE FROM messages WHERE player = $1 AND id = $2', [playerId, messageId]);
  }
}
