import { DevConsoleCommand } from '@quorvane/playrig/devconsole';
import { storage, system } from '@quorvane/stage';
import { pause } from '#scripts/common/waits';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { appTime } from '#scripts/legacy/components/services/appTime';
import { copyOf } from '#scripts/utils/values';
import { amountOf, InputDevConsoleCommand, type InputOptions } from './InputDevConsoleCommand';

/** Milliseconds: how far the clock jumps, and for how long. */
const JUMP_AHEAD = 1_000_000_000;
const JUMP_DURATION = 2000;

/**
 * Stores an offset for the clock on the device. No clock of the game uses it yet. With `resource`, also sets
 * the player's amount of that resource, within the limits of `amountOf`.
 */
export class InputChangeOffsetTime extends InputDevConsoleCommand {
  constructor(
    private readonly options: InputOptions & { userStorage: UserStorage; resource?: ResourceName },
  ) {
    super(options);
  }

  protected _onInput(text: string): void {
    const { userStorage, resource } = this.options;
    // Refuses texts that don't begin with a number.
    const amount = amountOf(text);
    if (resource) userStorage.setResource(resourcesEnum[resource], amount, false);
    storage.set('__date_offset', text.trim());
  }
}

/**
 * Shows what happens when all timers end, then restarts the game with the old record. A time that was stored
 * during the jump would hold its timer back for days.
 */
export class ResetTimersDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly options: { userStorage: UserStorage }) {
    super();
  }

  override async execute(): Promise<void> {
    // The console doesn't wait for the jump.
    void this.options.userStorage.inOneSave(() => this.jump()).then(() => system.restart());
  }

  private async jump(): Promise<void> {
    const { data } = this.options.userStorage;
    const before = copyOf(data);
    const { now } = Date;
    appTime.isServerIgnored = true;
    Date.now = () => now.call(Date) + JUMP_AHEAD;
    try {
      await pause(JUMP_DURATION);
    } finally {
      Date.now = now;
      appTime.isServerIgnored = false;
      for (const name of Object.keys(data)) delete data[name];
      Object.assign(data, before);
    }
  }
}
