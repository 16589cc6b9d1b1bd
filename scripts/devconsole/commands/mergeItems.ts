import { DevConsoleCommand } from '@quorvane/playrig/devconsole';
import { globalEvents } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import { TaskCollectionManagerComponent } from '#scripts/merge-game/orders/TaskCollectionManagerComponent';
import { InputDevConsoleCommand, type InputOptions } from './InputDevConsoleCommand';

interface Player {
  userStorage: UserStorage;
}

/** How many times a pattern is added at most. */
const MAX_COUNT = 100;
const SOURCE = 'devConsole';

const idOf = (name: string): number => Number(config.merge.items[name]);

function store({ userStorage }: Player, name: string, isPrioritized: boolean): void {
  // Not saved before it is in the storage.
  const item = userStorage.addMergeItem({ id: idOf(name) }, false);
  userStorage.addMergeItemToStorage(item, true, undefined, isPrioritized, SOURCE);
}

/** Replaces the contents of the storage: each order adds one of every item that it asks for. */
export class AddMergeItemsForTasksDevConsoleCommand extends DevConsoleCommand {
  constructor(private readonly options: Player) {
    super();
  }

  override async execute(): Promise<void> {
    const game = service('MergeGameManager').getCurrentGame();
    if (!game) throw new Error('No merge board is open');
    const orders = game.getWorld().getComponent(TaskCollectionManagerComponent.KEY);
    const collection = orders?.getCurrentTaskCollection();
    const tasks = collection?.tasksData?.[collection.group] ?? collection?.availableTasks ?? [];
    const names = tasks.flatMap(({ parts }) => Object.keys(parts));
    if (names.length > 0) {
      this.options.userStorage.cleanMergeStorage();
      for (const name of names) store(this.options, name, false);
    }
    // Makes the open board show the new contents of its storage.
    globalEvents.emit(ShopEvents.ANIMATION_END);
  }
}

/** "design-tool-[1-3] * 2" adds every item whose name matches, twice. */
export class InputAddMergeItemDevConsoleCommand extends InputDevConsoleCommand {
  constructor(private readonly options: Player & InputOptions) {
    super(options);
  }

  protected _onInput(text: string): void {
    const [pattern = '', times] = text.split(' * ');
    const count = times === undefined ? 1 : Math.min(this._parseInt(times), MAX_COUNT);
    const fits = new RegExp(`^(?:${pattern.trim()})$`);
    const names = Object.keys(config.merge.items).filter((name) => fits.test(name));
    console.debug('Generated IDs:', names, 'Multiplier:', count);
    for (let n = 0; n < count; n++) {
      // "No mergeItemId recognised", as often as the items were requested.
      if (names.length === 0) console.warn(`Не удалось распознать mergeItemId: ${pattern}`);
      for (const name of names) store(this.options, name, true);
    }
    globalEvents.emit(ShopEvents.ANIMATION_END);
  }
}
