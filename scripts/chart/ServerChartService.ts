import { Inject } from '@quorvane/corebits';
import { type ApiVersion, replyOf, requester } from '#scripts/backend/requester';

/** The backend's data about the player or a friend. `_deviceId` or the like holds the id on the platform. */
export interface PlayerSummary {
  _id: string;
  resources?: Record<number, number>;
  /** The place in the ranking, from 0. */
  position: number;
  [platformKey: string]: unknown;
}

interface ChartReply {
  chart: PlayerSummary[];
  selfPosition: number;
}

/** Loads the ranking of the player and the friends. */
export class ServerChartService {
  @Inject('userStorage') private readonly userStorage!: { getId(): string };

  private readonly apiVersion: ApiVersion | undefined;
  private readonly platformKey: string | undefined;

  /** `platfromAuthKey`, which keeps its misspelt name: under which key summaries hold the platform's ids. */
  constructor(options: { apiVersion?: ApiVersion; platfromAuthKey?: string } = {}) {
    this.apiVersion = options.apiVersion;
    this.platformKey = options.platfromAuthKey;
  }

  async getFriendsChart(ids: readonly string[]): Promise<PlayerSummary[]> {
    const playerId = this.userStorage.getId();
    const reply = await this.request(playerId, { platformKey: this.platformKey, ids });
    return (reply?.chart ?? []).map((summary, index) => ({
      ...summary,
      // The backend sends only the player's own place. Friends are numbered in the order of the chart.
      position: summary._id === playerId ? reply!.selfPosition : index,
    }));
  }

  private request(playerId: string, body: object): Promise<ChartReply | null> {
    const path = `/users/${playerId}/chart/friends`;
    const isSigned = false;
    return replyOf((done) => requester.post(path, body, done, 'json', isSigned, this.apiVersion));
  }
}
