import type { Message } from './Message';
import type { MessageLimits } from './MessageLimits';
import type { MessageRequest } from './MessageRequest';

/** Carries messages to the server and back. */
export interface MessageService {
  getMessages(): Promise<Message[]>;
  /** Returns how many messages of these types the player may still send, and to which of the users. */
  getLimits(types: readonly string[], users: readonly string[]): Promise<MessageLimits>;
  send(request: MessageRequest): Promise<unknown>;
  /** Tells the server that the player has read the messages, so that it no longer lists them. */
  read(request: MessageRequest): Promise<unknown>;
}

/** Does what a received message asks for: gives the present, answers the request. */
export interface MessageHandler {
  /** Calls `onHandled` for each success, so that it isn't repeated if another message fails. */
  handle(messages: readonly Message[], onHandled?: (message: Message) => void): Promise<unknown>;
}
