import { type UserHook, type UserHookArguments, UserManagerHandler } from './UserManagerHandler';

/** Runs the hooks of several handlers one after another, until one fails. */
export class CompositeUserManagerHandler extends UserManagerHandler {
  constructor(private readonly handlers: readonly UserManagerHandler[] = []) {
    super();
  }

  override beforeSync(...args: UserHookArguments<'beforeSync'>): Promise<void> {
    return this.runHook('beforeSync', args);
  }
  override async afterSync(...args: UserHookArguments<'afterSync'>): Promise<void> {
    for (const handler of this.handlers) {
      // Logged because the player may be asked something here, which can hold up the start.
      console.debug('Start handler', handler.constructor.name);
      await handler.afterSync(...args);
      console.debug('Finish handler', handler.constructor.name);
    }
  }
  override beforeLoad(...args: UserHookArguments<'beforeLoad'>): Promise<void> {
    return this.runHook('beforeLoad', args);
  }
  override afterLoad(...args: UserHookArguments<'afterLoad'>): Promise<void> {
    return this.runHook('afterLoad', args);
  }
  override beforeCreate(...args: UserHookArguments<'beforeCreate'>): Promise<void> {
    return this.runHook('beforeCreate', args);
  }
  override afterCreate(...args: UserHookArguments<'afterCreate'>): Promise<void> {
    return this.runHook('afterCreate', args);
  }
  override beforeSave(...args: UserHookArguments<'beforeSave'>): Promise<void> {
    return this.runHook('beforeSave', args);
  }
  override afterSave(...args: UserHookArguments<'afterSave'>): Promise<void> {
    return this.runHook('afterSave', args);
  }
  override beforeBind(...args: UserHookArguments<'beforeBind'>): Promise<void> {
    return this.runHook('beforeBind', args);
  }
  override afterBind(...args: UserHookArguments<'afterBind'>): Promise<void> {
    return this.runHook('afterBind', args);
  }
  override beforeMerge(...args: UserHookArguments<'beforeMerge'>): Promise<void> {
    return this.runHook('beforeMerge', args);
  }
  override afterMerge(...args: UserHookArguments<'afterMerge'>): Promise<void> {
    return this.runHook('afterMerge', args);
  }
  override beforeReset(...args: UserHookArguments<'beforeReset'>): Promise<void> {
    return this.runHook('beforeReset', args);
  }
  override afterReset(...args: UserHookArguments<'afterReset'>): Promise<void> {
    return this.runHook('afterReset', args);
  }
  override beforeDelete(...args: UserHookArguments<'beforeDelete'>): Promise<void> {
    return this.runHook('beforeDelete', args);
  }
  override afterDelete(...args: UserHookArguments<'afterDelete'>): Promise<void> {
    return this.runHook('afterDelete', args);
  }

  private async runHook<H extends UserHook>(hook: H, hookArgs: UserHookArguments<H>): Promise<void> {
    for (const handler of this.handlers) {
      const run = handler[hook] as (...args: UserHookArguments<H>) => Promise<void>;
      await run.apply(handler, hookArgs);
    }
  }
}
