import type { DevConsoleComponent } from './DevConsoleComponent';

/** What a tap on a row does. */
export class DevConsoleCommand {
  private panel: DevConsoleComponent | null = null;

  /** Set as soon as the command's row is shown. */
  get devConsoleComponent(): DevConsoleComponent | null {
    return this.panel;
  }

  async execute(): Promise<void> {}

  setDevConsoleComponent(panel: DevConsoleComponent): void {
    this.panel = panel;
  }

  /** Returns what the tester types. Rejects without a reason on cancel, or when the panel is destroyed. */
  protected ask(placeholder?: string): Promise<string> {
    if (!this.panel) throw new Error('Cannot ask for text: the command has no row in the console');
    return this.panel.showEditbox(placeholder);
  }
}
