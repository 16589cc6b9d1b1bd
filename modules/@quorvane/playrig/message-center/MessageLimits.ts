export type MessageLimitsData = Record<string, { messageCount: number; users: readonly string[] }>;

/** How many messages of each type the player may still send, and to whom. */
export class MessageLimits {
  private readonly limits: ReadonlyMap<string, { messageCount: number; users: ReadonlySet<string> }>;

  constructor(data: MessageLimitsData = {}) {
    this.limits = new Map(
      Object.entries(data).map(([type, { messageCount, users }]) => [
        type,
        { messageCount, users: new Set(users) },
      ]),
    );
  }

  isMessageAvailableFor(type: string, user: string): boolean {
    return this.getMessageCount(type) > 0 && this.limits.get(type)!.users.has(user);
  }

  isMessageAvailable(type: string): boolean {
    return this.getMessageCount(type) > 0 && this.limits.get(type)!.users.size > 0;
  }

  getMessageCount(type: string): number {
    return this.limits.get(type)?.messageCount ?? 0;
  }

  getMessageUsers(type: string): string[] {
    return [...(this.limits.get(type)?.users ?? [])];
  }
}
