import type { MessageHandler, MessageService } from './contracts';
import type { Message } from './Message';
import type { MessageLimits } from './MessageLimits';
import { MessageRequest } from './MessageRequest';

/** Holds the messages addressed to the player until they have been read. */
export class MessageCenter {
  private readonly service: MessageService;
  private readonly handler: MessageHandler | null;
  private unread = new Set<Message>();
  /** Messages being read right now, so that a second tap doesn't give a present twice. */
  private readonly beingRead = new Set<string>();
  /** Messages that have been acted on but that the server still lists: only the server needs to be told. */
  private readonly handled = new Set<string>();

  constructor(options: { messageService: MessageService; messageHandler?: MessageHandler | null }) {
    this.service = options.messageService;
    this.handler = options.messageHandler ?? null;
  }

  async init(): Promise<void> {
    this.unread = new Set(await this.service.getMessages());
  }

  getMessages(): Message[] {
    return [...this.unread];
  }

  getLimits(types: readonly string[], users: readonly string[]): Promise<MessageLimits> {
    return this.service.getLimits(types, users);
  }

  /** All messages must have the same sender and type. Starts after the caller's synchronous code. */
  async send(messages: readonly Message[]): Promise<void> {
    await Promise.resolve();
    await this.service.send(MessageRequest.fromSender(messages));
  }

  /**
   * Handles messages, then reports them to the server as read. All must have the same receiver and type.
   * Starts after the caller's synchronous code.
   */
  async read(messages: readonly Message[]): Promise<void> {
    await Promise.resolve();
    const missing = messages.filter(
      (message) => !this.unread.has(message) || this.beingRead.has(messageKey(message)),
    );
    if (missing.length) throw new Error(`Not found messages: ${missing.map(({ id }) => id).join(',')}`);
    const request = MessageRequest.fromReceiver(messages);
    const keys = messages.map(messageKey);
    for (const key of keys) this.beingRead.add(key);
    try {
      await this.handle(messages);
      await this.service.read(request);
      for (const key of keys) this.handled.delete(key);
      this.unread = new Set(this.getMessages().filter((message) => !keys.includes(messageKey(message))));
    } finally {
      for (const key of keys) this.beingRead.delete(key);
    }
  }

  private async handle(messages: readonly Message[]): Promise<void> {
    const newMessages = messages.filter((message) => !this.handled.has(messageKey(message)));
    const markHandled = (message: Message): void => void this.handled.add(messageKey(message));
    if (newMessages.length) await this.handler?.handle(newMessages, markHandled);
    // A handler that succeeds needn't have reported each message.
    newMessages.forEach(markHandled);
  }
}

/**
 * Identifies a message, since fetching it again creates another object. Contains the time, because the same
 * player may send another one of this type.
 */
function messageKey(message: Message): string {
  return `${message.id}:${message.updatedAt}`;
}
