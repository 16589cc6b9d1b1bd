import type { ConfigService } from '../config-service';
import type { DevConsoleMenu } from './DevConsoleMenu';

/** Holds the developer console's menu and whether the console is available. */
export class DevConsole {
  constructor(
    private readonly config: Pick<ConfigService, 'getValue'>,
    readonly items: DevConsoleMenu = {},
  ) {}

  get isAvailable(): boolean {
    return Boolean(this.config.getValue('debug'));
  }
}
