import type { Database } from './Database';
import type { Json } from './json';

/** Gifts and news for one player each. The support team writes them into the table. */
export class Support {
  constructor(private readonly database: Database) {}

  async getMessages(playerId: string): Promise<Json[]> {
    const messages = await this.database.query<{ id: string; message: Json }>(
      'SELECT id, message FROM messages WHERE player = $1 ORDER BY created_at, id',
      [playerId],
    );
    return messages.map(({ id, message }) => ({ ...message, _id: id }));
  }

  /** Deletes a message when the player has taken the gift or read the news. */
  async process(playerId: string, messageId: string): Promise<void> {
    await this.database.query('DELETE FROM messages WHERE player = $1 AND id = $2', [playerId, messageId]);
  }
}
