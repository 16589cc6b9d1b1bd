/** Something that is seen for a while. Made for one use; nothing moves before it runs. */
export interface NodeAnimation {
  /** Completes when the effect is over, and at once when its node is gone. */
  run(): Promise<unknown>;
}
