import type { ActionId, ActionManager } from '../action-manager';
import { DevConsoleCommand } from './DevConsoleCommand';
import type { DevConsoleComponent } from './DevConsoleComponent';

interface ActionRun {
  actionManager: Pick<ActionManager, 'run'>;
  action: ActionId;
  options?: object;
}

export class ActionDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly settings: ActionRun & { actionBefore?: () => unknown }) {
    super();
  }

  override async execute(): Promise<void> {
    const { actionManager, action, actionBefore, options } = this.settings;
    await actionBefore?.();
    await actionManager.run(action, options);
  }
}

/** Asks for a text and passes it to the action as `value`. */
export class ActionInputCallbackDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly settings: ActionRun & { placeholder?: string }) {
    super();
  }

  override async execute(): Promise<void> {
    const { actionManager, action, options, placeholder } = this.settings;
    const value = await this.ask(placeholder);
    await actionManager.run(action, { value, ...options });
  }
}

interface CallbackOptions<Args extends unknown[]> {
  /** Runs just before the callback, so a command that asks for a text has asked already. */
  before?: DevConsoleCommand;
  callback?: (...args: Args) => unknown;
  after?: DevConsoleCommand;
}

abstract class WrappedCommand<Args extends unknown[]> extends DevConsoleCommand {
  constructor(private readonly callbackOptions: CallbackOptions<Args>) {
    super();
  }

  override setDevConsoleComponent(panel: DevConsoleComponent): void {
    super.setDevConsoleComponent(panel);
    this.callbackOptions.before?.setDevConsoleComponent(panel);
    this.callbackOptions.after?.setDevConsoleComponent(panel);
  }

  protected async runAll(...args: Args): Promise<void> {
    const { before, callback, after } = this.callbackOptions;
    await before?.execute();
    await callback?.apply(this, args);
    await after?.execute();
  }
}

type Panel = DevConsoleComponent | null;

export class CallbackDevConsoleCommand extends WrappedCommand<[panel: Panel]> {
  override execute(): Promise<void> {
    return this.runAll(this.devConsoleComponent);
  }
}

export class InputCallbackDevConsoleCommand extends WrappedCommand<[text: string, panel: Panel]> {
  private readonly placeholder: string | undefined;

  constructor({ placeholder, ...surroundings }: CallbackOptions<[string, Panel]> & { placeholder?: string }) {
    super(surroundings);
    this.placeholder = placeholder;
  }

  override async execute(): Promise<void> {
    await this.runAll(await this.ask(this.placeholder), this.devConsoleComponent);
  }
}

/** Runs its commands one after another. They have no panel, so none of them may ask for a text. */
export class CompositeDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly settings: { commands: readonly DevConsoleCommand[] }) {
    super();
  }

  override async execute(): Promise<void> {
    for (const command of this.settings.commands) await command.execute();
  }
}
