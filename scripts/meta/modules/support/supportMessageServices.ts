import { replyOf, type requester } from '#scripts/backend/requester';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

/** Types of messages. The window has its own texts for each. */
export const SupportMessageViewType = {
  Compensation: 'compensation',
  Reward: 'reward',
  RebalanceReward: 'rebalanceReward',
} as const;

export interface SupportItem {
  /** "mergeItem" for a merge item; anything else means a resource. */
  type: string;
  /** Of the merge item, or of the resource. */
  id: number | string;
  amount: number;
  /** The board that the merge item belongs to. */
  mergeGameKey?: string;
}

export interface SupportMessage {
  _id: string;
  /** One of `SupportMessageViewType`. The window treats any other like a compensation. */
  type: string;
  /** Replaces the window's own text, but only in a message of type "reward". */
  message?: string;
  payload: { items: readonly SupportItem[] };
  /** Key of the service that has delivered the message. */
  service?: string;
}

export interface SupportMessageService {
  getUnprocessed(): Promise<readonly SupportMessage[]>;
  process(message: SupportMessage): Promise<void>;
}

/** One source of messages. `process` ignores messages from other sources. */
export abstract class BaseSupportMessageService implements SupportMessageService {
  static readonly KEY: string = 'unknown';

  async getUnprocessed(): Promise<readonly SupportMessage[]> {
    const messages = await this._getUnprocessed();
    return messages.map((message) => ({ ...message, service: this.key }));
  }

  async process(message: SupportMessage): Promise<void> {
    if (message.service === this.key) await this._process(message);
  }

  protected abstract _getUnprocessed(): Promise<readonly SupportMessage[]>;
  protected abstract _process(message: SupportMessage): Promise<void>;

  private get key(): string {
    return (this.constructor as typeof BaseSupportMessageService).KEY;
  }
}

/** Messages from the backend. */
export class RemoteSupportMessageService extends BaseSupportMessageService {
  static override readonly KEY = 'remoteSupportMessageService';

  constructor(
    private readonly userStorage: Pick<UserStorage, 'getId'>,
    private readonly backend: Pick<typeof requester, 'get' | 'post' | 'makeUrl'>,
  ) {
    super();
  }

  protected override async _getUnprocessed(): Promise<readonly SupportMessage[]> {
    // There are no messages without a backend, or before it knows the player.
    if (!this.userStorage.getId() || !this.backend.makeUrl(this.path)) return [];
    const messages = await replyOf<readonly SupportMessage[]>((done) => this.backend.get(this.path, done));
    return messages ?? [];
  }

  protected override async _process({ _id }: SupportMessage): Promise<void> {
    const path = `${this.path}/${encodeURIComponent(_id)}/process`;
    await replyOf((done) => this.backend.post(path, {}, done));
  }

  private get path(): string {
    return `/users/${this.userStorage.getId()}/support-messages`;
  }
}

interface StoredMessagesOptions {
  userStorage: Pick<UserStorage, 'getParam' | 'setParam'>;
  paramKey: string;
}

/** Messages in a param of the player's record. The game itself never puts any there. */
export class UserStorageSupportMessageService extends BaseSupportMessageService {
  static override readonly KEY = 'userStorageSupportMessageService';

  constructor(private readonly options: StoredMessagesOptions) {
    super();
  }

  protected override async _getUnprocessed(): Promise<readonly SupportMessage[]> {
    return this.stored;
  }

  protected override async _process({ _id }: SupportMessage): Promise<void> {
    const { userStorage, paramKey } = this.options;
    userStorage.setParam(
      paramKey,
      this.stored.filter((message) => message._id !== _id),
    );
  }

  private get stored(): readonly SupportMessage[] {
    return this.options.userStorage.getParam<readonly SupportMessage[]>(this.options.paramKey) ?? [];
  }
}

/** Several sources, one after the other. */
export class CompositeSupportMessageService implements SupportMessageService {
  constructor(private readonly services: readonly SupportMessageService[]) {}

  async getUnprocessed(): Promise<readonly SupportMessage[]> {
    const messages: SupportMessage[] = [];
    for (const service of this.services) messages.push(...(await service.getUnprocessed()));
    return messages;
  }

  async process(message: SupportMessage): Promise<void> {
    for (const service of this.services) await service.process(message);
  }
}
