/** Where parts of orders may lie besides the board. They are taken after those on the board. */
export interface TaskPartPlace<Part = unknown> {
  /** Under this name `STATE_COMPLETE_TASK` tells what was taken from here. */
  readonly name: string;
  /** In the order in which they are taken. */
  getParts(): readonly Part[];
  getType(part: Part): string;
  take(parts: readonly Part[]): void;
}
