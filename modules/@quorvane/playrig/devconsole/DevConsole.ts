import type { ConfigService } from '../config-service';
import type { DevConsoleMenu } from './DevConsoleMenu';

/** What the team can do in the running game, and whether it is offered. */
export class DevConsole {
  constructor(
    private readonly config: Pick<ConfigService, 'getValue'>,
    readonly items: DevConsoleMenu = {},
  ) {}

  get isAvailable(): boolean {
    return Boolean(this.config.getValue('debug'));
  }
}
