export interface MessageData {
  userFrom: string;
  userTo: string;
  /** What the message gives or asks for, such as "sendEnergy". */
  type: string;
  /** When the message was sent, in the server's own format. */
  updatedAt?: unknown;
}

/** A small present or request from one player to another. */
export class Message {
  readonly userFrom: string;
  readonly userTo: string;
  readonly type: string;
  readonly updatedAt: unknown;

  constructor({ userFrom, userTo, type, updatedAt }: MessageData) {
    this.userFrom = userFrom;
    this.userTo = userTo;
    this.type = type;
    this.updatedAt = updatedAt;
  }

  get id(): string {
    return `${this.userFrom}:${this.userTo}:${this.type}`;
  }
}
