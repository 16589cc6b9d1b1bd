import { type UserHook, type UserHookArguments, UserManagerHandler } from './UserManagerHandler';

/** Runs the hooks of several handlers one after another, until one fails. */
export class CompositeUserManagerHandler extends UserManagerHandler {
  constructor(private readonly handlers: readonly UserManagerHandler[] = []) {
    super();
  }

  override beforeSync(...given: UserHookArguments<'beforeSync'>): Promise<void> {
    return this.runHook('beforeSync', given);
  }
  override async afterSync(...given: UserHookArguments<'afterSync'>): Promise<void> {
    for (const handler of this.handlers) {
      // Logged because the player may be asked something here, which can hold up the start.
      console.debug('Start handler', handler.constructor.name);
      await handler.afterSync(...given);
      console.debug('Finish handler', handler.constructor.name);
    }
  }
  override beforeLoad(...given: UserHookArguments<'beforeLoad'>): Promise<void> {
    return this.runHook('beforeLoad', given);
  }
  override afterLoad(...given: UserHookArguments<'afterLoad'>): Promise<void> {
    return this.runHook('afterLoad', given);
  }
  override beforeCreate(...given: UserHookArguments<'beforeCreate'>): Promise<void> {
    return this.runHook('beforeCreate', given);
  }
  override afterCreate(...given: UserHookArguments<'afterCreate'>): Promise<void> {
    return this.runHook('afterCreate', given);
  }
  override beforeSave(...given: UserHookArguments<'beforeSave'>): Promise<void> {
    return this.runHook('beforeSave', given);
  }
  override afterSave(...given: UserHookArguments<'afterSave'>): Promise<void> {
    return this.runHook('afterSave', given);
  }
  override beforeBind(...given: UserHookArguments<'beforeBind'>): Promise<void> {
    return this.runHook('beforeBind', given);
  }
  override afterBind(...given: UserHookArguments<'afterBind'>): Promise<void> {
    return this.runHook('afterBind', given);
  }
  override beforeMerge(...given: UserHookArguments<'beforeMerge'>): Promise<void> {
    return this.runHook('beforeMerge', given);
  }
  override afterMerge(...given: UserHookArguments<'afterMerge'>): Promise<void> {
    return this.runHook('afterMerge', given);
  }
  override beforeReset(...given: UserHookArguments<'beforeReset'>): Promise<void> {
    return this.runHook('beforeReset', given);
  }
  override afterReset(...given: UserHookArguments<'afterReset'>): Promise<void> {
    return this.runHook('afterReset', given);
  }
  override beforeDelete(...given: UserHookArguments<'beforeDelete'>): Promise<void> {
    return this.runHook('beforeDelete', given);
  }
  override afterDelete(...given: UserHookArguments<'afterDelete'>): Promise<void> {
    return this.runHook('afterDelete', given);
  }

  private async runHook<H extends UserHook>(hook: H, hookArgs: UserHookArguments<H>): Promise<void> {
    for (const handler of this.handlers) {
      const run = handler[hook] as (...args: UserHookArguments<H>) => Promise<void>;
      await run.apply(handler, hookArgs);
    }
  }
}
