/** Takes the player to where the game can be rated. */
export abstract class AppReviewManager {
  hasAppReview(): boolean {
    return true;
  }

  /** Fails when no such place could be opened. */
  abstract runAppReview(): Promise<void>;
}
