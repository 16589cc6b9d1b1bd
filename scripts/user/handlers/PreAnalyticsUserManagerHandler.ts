import { AnalyticsUserManagerHandler } from './AnalyticsUserManagerHandler';

export class PreAnalyticsUserManagerHandler extends AnalyticsUserManagerHandler {
  override async beforeLoad(): Promise<void> {
    this.send('user:beforeLoad');
  }
  override async beforeReset(): Promise<void> {
    this.send('user:beforeReset');
  }
  override async beforeDelete(): Promise<void> {
    this.send('user:beforeDelete');
  }
}
