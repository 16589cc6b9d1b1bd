/** Whether the player's consent to the use of their data is required. The phone uses the same numbers. */
export enum PrivacyStatus {
  Unknown = 0,
  NotRequired = 1,
  Required = 2,
}
