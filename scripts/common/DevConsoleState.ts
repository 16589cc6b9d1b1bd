import type { Component } from '@quorvane/stage';

/** What the rest of the game knows about the developers' console. Players don't get one. */
export interface DevConsoleState {
  /** The open panel. */
  component: { hide(): Promise<void> } | null;
}

/** The button that opens the console. */
export interface ConsoleLauncher extends Component {
  setDevConsole(console: unknown): void;
}

declare module '#scripts/common/services' {
  interface Services {
    DevConsole: unknown;
    DevConsoleState: DevConsoleState;
  }
}
