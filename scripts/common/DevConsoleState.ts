import type { Component } from '@quorvane/stage';

/** The team's console, as the rest of the game sees it. Players never have one. */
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
