import { Action, type ActionOptions } from '@quorvane/playrig';

export interface RunByCurrentAppPlatformActionOptions extends ActionOptions {
  /** The store or portal. */
  currentAppPlatform: string;
}

/** Stores may have actions of their own; the slots are their names. */
export class RunByCurrentAppPlatformAction extends Action {
  static readonly CALLER_DEFAULT = 'other';

  private readonly currentAppPlatform: string;

  constructor(options: RunByCurrentAppPlatformActionOptions) {
    super(options);
    this.currentAppPlatform = options.currentAppPlatform;
  }

  override async run(): Promise<void> {
    const isKnown = this.caller?.has(this.currentAppPlatform);
    await this.caller?.run(isKnown ? this.currentAppPlatform : RunByCurrentAppPlatformAction.CALLER_DEFAULT);
  }
}
