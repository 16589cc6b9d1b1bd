/** Where a board keeps which tutorials the player has completed on it. */
export interface TutorialRegistryAdapter {
  /** Their keys. Asked anew whenever the next tutorial is looked for. */
  getCompletedTutorials(): readonly string[];
}
