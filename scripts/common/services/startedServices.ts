/** What the start of the game asks of the services that it brings up. */
export interface StartedServices {
  AnalyticsManager: { init(): Promise<unknown> };
  DeviceInfo: { init(): Promise<unknown> };
  AppUpdateManager: { runAppUpdate(): Promise<unknown> };
  PaymentService: { init(): Promise<unknown> };
  EventGameManager: { init(): Promise<unknown> };
  TaskGameManager: { init(): Promise<unknown> };
}
