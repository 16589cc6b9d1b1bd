import { Action, type ActionOptions } from '@quorvane/playrig';
import { sdks } from '#scripts/sdks/sdks';

export interface PrepareAuthServiceActionOptions extends ActionOptions {
  /** Waits until every provider has started. */
  awaitInit?: boolean;
}

export class PrepareAuthServiceAction extends Action {
  private readonly awaitInit: boolean;

  constructor(options: PrepareAuthServiceActionOptions = {}) {
    super(options);
    this.awaitInit = options.awaitInit ?? false;
  }

  override async run(): Promise<void> {
    sdks.social.createAuthService();
    const start = sdks.social.initAuthService();
    if (this.awaitInit) await start;
    else start.catch((error: unknown) => console.error('Cannot initialize sign-in:', error));
  }
}
