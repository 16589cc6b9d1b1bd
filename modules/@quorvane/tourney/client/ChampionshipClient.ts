import type { BaseServer } from './BaseServer';
import { type Participant, Participants } from './middlewares/Participants';

const DATES = ['endDate', 'beginDate', 'endQualificationDate'] as const;

type Schedule<Time> = { [Name in (typeof DATES)[number]]?: Time | null };

export interface ChampionshipResult {
  place: number;
  score: number;
}

export interface ChampionshipData<Time = Date> {
  /** Players can join until `endQualificationDate`. */
  status: Schedule<Time>;
  /** The player's entry, if there is one. `qualified` is true once the game has confirmed it. */
  profile?: { qualified?: boolean } | null;
  /** Set from the end of the championship until the player has confirmed the result. */
  result?: ChampionshipResult | null;
  resultLeaderboard?: Participant[] | null;
}

/** Sends the requests to the championship service. It stores nothing, and doesn't repeat failed requests. */
export class ChampionshipClient {
  readonly participants: Participants;

  constructor(private readonly server: BaseServer) {
    this.participants = new Participants(server);
  }

  /** Sends data about the player, and returns the state of the player's championship. */
  async syncData(userId: string, name: string, avatar: string, data: object): Promise<ChampionshipData> {
    const body = { name, avatar, data };
    const reply = (await this.server.post('syncData', { userId }, body)) as ChampionshipData<string | number>;
    const status: Schedule<Date> = {};
    for (const key of DATES) status[key] = reply.status[key] ? new Date(reply.status[key]) : null;
    return { ...reply, status: Object.assign(reply.status, status) };
  }

  /** Tells the service that the player has seen the result. */
  confirmFinish(userId: string): Promise<unknown> {
    return this.server.post('confirmFinish', { userId });
  }
}
