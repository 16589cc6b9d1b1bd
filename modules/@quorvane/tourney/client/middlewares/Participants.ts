import { BaseMiddleware } from './BaseMiddleware';

/** A row of the standings. Several may share a place. */
export interface Participant {
  userId: string;
  name: string;
  score: number;
  place: number;
}

interface Change {
  name: string;
  score?: number;
  /** Confirms that the player takes part. */
  qualified?: true;
}

export class Participants extends BaseMiddleware {
  /** Returns the players that this player competes with, including the player. */
  fetchByUserId(userId: string): Promise<Participant[] | null> {
    return this.server.get('participants', { userId }) as Promise<Participant[] | null>;
  }

  update(userId: string, change: Change): Promise<unknown> {
    return this.server.post('participants', { userId }, change);
  }
}
