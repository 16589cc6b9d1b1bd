import { Inject } from '@quorvane/corebits';
import {
  Message,
  type MessageData,
  MessageLimits,
  type MessageLimitsData,
  type MessageRequest,
  type MessageService,
} from '@quorvane/playrig';
import { replyOf, requester } from '#scripts/backend/requester';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

/** Sends and receives the small gifts and requests between players. */
export class ServerMessageService implements MessageService {
  @Inject('userStorage') private readonly userStorage!: UserStorage;

  async getMessages(): Promise<Message[]> {
    const list = await replyOf<unknown>((done) => requester.get(this.path(), done));
    return Array.isArray(list) ? list.map((data: MessageData) => new Message(data)) : [];
  }

  async getLimits(types: readonly string[], users: readonly string[]): Promise<MessageLimits> {
    return new MessageLimits((await this.post<MessageLimitsData>('/limits', { types, users })) ?? {});
  }

  async send(request: MessageRequest): Promise<void> {
    await this.post('/send', request.toJSON());
  }

  async read(request: MessageRequest): Promise<void> {
    await this.post('/read', request.toJSON());
  }

  /** Built anew every time, because the player may have changed. */
  private path(): string {
    return `/users/${this.userStorage.getId()}/messages`;
  }

  private post<T>(route: string, body: object): Promise<T | null> {
    return replyOf((done) => requester.post(this.path() + route, body, done));
  }
}
