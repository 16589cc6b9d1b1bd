import { DevConsoleCommand } from '@quorvane/playrig/devconsole';
import type { Sdks } from '#scripts/sdks/sdks';

export class AnalyticsEventDevConsoleCommand extends DevConsoleCommand {
  constructor(
    private readonly options: {
      sdks: Pick<Sdks, 'analytics'>;
      event: string;
      data?: object;
      /** Further details, such as a payment's confirmation. */
      extraData?: object;
    },
  ) {
    super();
  }

  override async execute(): Promise<void> {
    const { sdks, event, data, extraData } = this.options;
    await sdks.analytics.event(event, data, extraData);
  }
}
