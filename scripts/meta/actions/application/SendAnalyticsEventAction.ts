import { Action, type ActionOptions } from '@quorvane/playrig';
import { sdks } from '#scripts/sdks/sdks';

export interface SendAnalyticsEventActionOptions extends ActionOptions {
  eventName: string;
  eventData?: object;
  eventExtraData?: object;
  /** Ends when it has been sent. */
  async?: boolean;
}

export class SendAnalyticsEventAction extends Action {
  private readonly options: SendAnalyticsEventActionOptions;

  constructor(options: SendAnalyticsEventActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const { eventName, eventData, eventExtraData, async: mustWait = false } = this.options;
    const report = sdks.analytics.event(eventName, eventData, eventExtraData);
    if (mustWait) await report;
  }
}
