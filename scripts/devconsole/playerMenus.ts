// What the player owns, and the saved game.

import {
  CompositeDevConsoleCommand,
  type DevConsoleItem,
  type DevConsoleMenu,
} from '@quorvane/playrig/devconsole';
import { config } from '#scripts/configs/config';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { InputChangeOffsetTime, ResetTimersDevConsoleCommand } from './commands/clock';
import {
  GiveResourceDevConsoleCommand,
  InputAddUserStorageParamDevConsoleCommand,
  InputGiveResourceDevConsoleCommand,
  InputSetLevelDevConsoleCommand,
  InputSetResourceDevConsoleCommand,
} from './commands/resources';
import { LoadProgressDevConsoleCommand, SaveProgressDevConsoleCommand } from './commands/saves';
import { ReloadDevConsoleCommand } from './commands/services';

export const playerMenu = (): DevConsoleMenu => ({
  money: give('1000 money', 'money', 1000),
  crystal: give('100 crystals', 'crystal', 100),
  energy: give('100 energy', 'energy', 100),
  level: {
    title: 'Set the level',
    command: new InputSetLevelDevConsoleCommand({
      userStorage,
      config,
      resource: 'experienceLevel',
      placeholder: 'Which level?',
    }),
  },
  // Brings tasks such as "earn money" forward without giving any.
  tasks: {
    title: 'Count money as earned, for tasks',
    command: new InputAddUserStorageParamDevConsoleCommand({
      userStorage,
      placeholder: 'How much?',
      param: 'progressTracking',
      paramPath: `earnCount.${resourcesEnum.money}`,
    }),
  },
  all: {
    title: 'All resources',
    items: Object.fromEntries(
      Object.keys(resourcesEnum).map((name) => [name, resource(name as ResourceName)]),
    ),
  },
});

const give = (title: string, resource: ResourceName, amount: number): DevConsoleItem => ({
  title,
  command: new GiveResourceDevConsoleCommand({ userStorage, resource, amount }),
});

function resource(name: ResourceName): DevConsoleItem {
  const options = { userStorage, resource: name, placeholder: 'How many?' };
  return {
    title: name,
    items: {
      give: { title: 'Give', command: new InputGiveResourceDevConsoleCommand(options) },
      set: {
        title: 'Set without saving',
        command: new InputSetResourceDevConsoleCommand(options),
      },
    },
  };
}

export const saveMenu = (): DevConsoleMenu => ({
  save: { title: 'Save into a file', command: new SaveProgressDevConsoleCommand({ userStorage }) },
  load: { title: 'Load a file', command: thenRestart(new LoadProgressDevConsoleCommand({ userStorage })) },
  test: {
    title: 'Load a player in the second room',
    command: thenRestart(new LoadProgressDevConsoleCommand({ userStorage, testProgress: true })),
  },
  reload: { title: 'Start the game again', command: new ReloadDevConsoleCommand() },
  timers: {
    title: 'See all timers end, then start again',
    command: new ResetTimersDevConsoleCommand({ userStorage }),
    closeBefore: true,
  },
  clock: {
    title: 'Clock offset (not used yet)',
    command: new InputChangeOffsetTime({ userStorage, placeholder: 'By how much?' }),
  },
});

/** Restarts after loading, as the running game would go on with data from the old record. */
const thenRestart = (command: LoadProgressDevConsoleCommand) =>
  new CompositeDevConsoleCommand({ commands: [command, new ReloadDevConsoleCommand()] });
