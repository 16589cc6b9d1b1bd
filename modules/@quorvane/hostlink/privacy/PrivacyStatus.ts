/** The numbers are the phone's. */
export enum PrivacyStatus {
  Unknown = 0,
  NotRequired = 1,
  Required = 2,
}
