import { isPlainRecord } from '@quorvane/corebits';
import { DevConsoleCommand } from '@quorvane/playrig/devconsole';
import { testProgress } from '#scripts/legacy/components/interface/testProgress';
import { dataVersion, migrate } from '#scripts/legacy/components/saved-data/migration/migrate';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

interface Player {
  userStorage: UserStorage;
}

/** Downloads the player's record. */
export class SaveProgressDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly options: Player) {
    super();
  }

  override async execute(): Promise<void> {
    if (typeof document === 'undefined') return;
    const { data } = this.options.userStorage;
    const file = new Blob([JSON.stringify(data)], { type: 'application/json;charset=utf-8' });
    const link = document.createElement('a');
    link.href = URL.createObjectURL(file);
    link.download = `allProgress-${data.id}-${new Date().toISOString()}.json`;
    link.click();
    // The browser may read the file only after the click.
    setTimeout(() => URL.revokeObjectURL(link.href), 1000);
  }
}

/** Returns undefined if the tester closes the dialog without choosing a file. */
function chooseFile(): Promise<File | undefined> {
  return new Promise((resolve) => {
    const chooser = document.createElement('input');
    chooser.type = 'file';
    chooser.accept = '.json,application/json';
    chooser.addEventListener('change', () => resolve(chooser.files?.[0]));
    chooser.addEventListener('cancel', () => resolve(undefined));
    chooser.click();
  });
}

/** Brings a stored record to the current format. Anything that isn't a player's record is refused. */
function readRecord(stored: unknown, player: UserStorage): SavedData {
  const isRecord =
    isPlainRecord(stored) && ['params', 'resources', 'rooms'].every((name) => isPlainRecord(stored[name]));
  if (!isRecord) throw new Error('This is not a saved game');
  const reader = new UserStorage();
  reader.setDI(player.getDI()!);
  Object.assign(reader.data, stored);
  const version = Number(reader.getParam('lastMigrationNumber') ?? 0);
  if (version > dataVersion) throw new Error('This saved game is from a newer version');
  // A record of a new player has no version yet, and nothing to convert.
  if (version > 0 && migrate(reader, version) === 'too old') throw new Error('This saved game is too old');
  reader.setParam('lastMigrationNumber', dataVersion, false);
  return reader.data;
}

/** Replaces the player's record with another one. The sign-in stays as it is. */
export class LoadProgressDevConsoleCommand extends DevConsoleCommand {
  constructor(
    private readonly options: Player & {
      /** Loads the record of `testProgress` instead of asking for a file. */
      testProgress?: boolean;
    },
  ) {
    super();
  }

  override async execute(): Promise<void> {
    if (this.options.testProgress) return this._loadProgress(testProgress.get());
    const file = await chooseFile();
    // The tester has cancelled. The error keeps the next command from running, which restarts the game.
    if (!file) throw undefined;
    await this._loadProgress(JSON.parse(await file.text()));
  }

  async _loadProgress(stored: unknown): Promise<void> {
    const { userStorage } = this.options;
    const record = readRecord(stored, userStorage);
    const { data } = userStorage;
    const { id, auth = [], _updateCount = 0 } = data;
    for (const name of Object.keys(data)) delete data[name];
    // Replacing the record counts as the player's next save.
    Object.assign(data, record, { id, auth: [...auth], _updateCount: _updateCount + 1 });
    await userStorage.saved();
  }
}
