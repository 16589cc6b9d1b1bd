import { nativeBridge } from '@quorvane/hostlink';

/** What the player has answered to the phone's question about tracking is one of these. Decides about actions. */
export class AppTrackingCondition {
  constructor(private readonly statuses: readonly (number | string)[]) {}

  async check(): Promise<boolean> {
    const { status } = await nativeBridge.Device.getAppTrackingStatus();
    return this.statuses.includes(status);
  }
}
