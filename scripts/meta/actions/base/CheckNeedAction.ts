import { Action } from '@quorvane/playrig';

/** Asks whether something is needed, and lets the configuration decide what follows. */
export abstract class CheckNeedAction extends Action {
  static readonly CALLER_NEED = 'need';
  static readonly CALLER_NOT_NEED = 'notNeed';

  protected abstract _processCheckNeed(): Promise<boolean>;

  override async run(): Promise<void> {
    const isNeeded = await this._processCheckNeed();
    await this.caller?.run(isNeeded ? CheckNeedAction.CALLER_NEED : CheckNeedAction.CALLER_NOT_NEED);
  }
}
