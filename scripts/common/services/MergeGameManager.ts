/** Knows which merge board is played. */
export interface MergeGameManager {
  setCurrentGameKey(key: string): void;
  setCurrentGameTasksKey(key: string): void;
}
