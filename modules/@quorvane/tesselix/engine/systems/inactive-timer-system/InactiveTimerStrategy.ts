/** Decides which idle seconds are worth a run of the rules. */
export class InactiveTimerStrategy {
  /** Null when there is nothing to report; an empty record is a report. */
  getState(): object | null {
    return null;
  }
}
