import type { Message } from './Message';

export interface MessageRequestData {
  userId: string;
  type: string;
  /** The receivers of the player's messages, or the senders of those that the player has read. */
  users: string[];
}

/** Messages of one player and one type, in the form that the server expects. */
export class MessageRequest {
  constructor(
    readonly userId: string,
    readonly type: string,
    readonly users: readonly string[],
  ) {}

  /** Groups messages that the player sends. */
  static fromSender(messages: readonly Message[]): MessageRequest {
    return group(messages, 'userFrom', 'userTo');
  }

  /** Groups messages that the player has received and read. */
  static fromReceiver(messages: readonly Message[]): MessageRequest {
    return group(messages, 'userTo', 'userFrom');
  }

  isValid(): boolean {
    return Boolean(this.userId && this.type && this.users.length);
  }

  toJSON(): MessageRequestData {
    return { userId: this.userId, type: this.type, users: [...this.users] };
  }
}

type Side = 'userFrom' | 'userTo';

function group(messages: readonly Message[], own: Side, other: Side): MessageRequest {
  const first = messages[0];
  if (!first) throw new Error('Messages array is empty');
  if (messages.some((message) => message[own] !== first[own] || message.type !== first.type)) {
    throw new Error('Messages is invalid for request');
  }
  return new MessageRequest(
    first[own],
    first.type,
    messages.map((message) => message[other]),
  );
}
