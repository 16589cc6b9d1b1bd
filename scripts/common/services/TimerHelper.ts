/** The clock of the game. */
export interface TimerHelper {
  /** Asks the backend for the time; calls back after 600 ms at the latest. */
  getActualTime(callback: (now: number) => void): void;
}
