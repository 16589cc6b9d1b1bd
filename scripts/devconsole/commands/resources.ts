import { DevConsoleCommand } from '@quorvane/playrig/devconsole';
import type { config as gameConfig } from '#scripts/configs/config';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { getByPath, setByPath } from '#scripts/configs/paths';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { amountOf, InputDevConsoleCommand, type InputOptions } from './InputDevConsoleCommand';

interface Player {
  userStorage: UserStorage;
}

interface ResourceOptions extends Player, InputOptions {
  resource: ResourceName;
}

const source = { source: 'devConsole' };

export class InputGiveResourceDevConsoleCommand extends InputDevConsoleCommand {
  constructor(private readonly options: ResourceOptions) {
    super(options);
  }

  protected _onInput(text: string): void {
    const { userStorage, resource } = this.options;
    userStorage.giveResource(resourcesEnum[resource], amountOf(text), source);
  }
}

/** Sets the amount without events, so no counter changes yet. It is stored with the next save. */
export class InputSetResourceDevConsoleCommand extends InputDevConsoleCommand {
  constructor(protected readonly options: ResourceOptions) {
    super(options);
  }

  protected _onInput(text: string): void {
    const { userStorage, resource } = this.options;
    userStorage.setResource(resourcesEnum[resource], amountOf(text), false);
  }
}

/** Sets the player's level. The rewards up to it count as received. */
export class InputSetLevelDevConsoleCommand extends InputSetResourceDevConsoleCommand {
  constructor(protected override readonly options: ResourceOptions & { config: typeof gameConfig }) {
    super(options);
  }

  protected override _onInput(text: string): void {
    const { userStorage, config } = this.options;
    const last = Math.max(...Object.keys(config.general.experienceLevels).map(Number));
    const level = Math.min(amountOf(text), last);
    super._onInput(String(level));
    const name = 'levelUpRewardReceived';
    if (!userStorage.hasParam(name)) userStorage.setParam(name, { 1: true });
    // `super` has set the `resource` of the options, which may be a different one.
    userStorage.setResource(resourcesEnum.experienceLevel, level, false);
    userStorage.removeParam('needExperiencePointsForNextLevel');
    userStorage.removeParam('experiencePointsBeforeNewLevel');
    // Stores both again, so that the points for the next level count from now on.
    userStorage.checkExperienceLevel();
    const received = userStorage.getParam<Record<number, boolean>>(name)!;
    for (let number = 1; number <= level; number++) received[number] = true;
  }
}

export class GiveResourceDevConsoleCommand extends DevConsoleCommand {
  constructor(
    private readonly options: Player & {
      resource: ResourceName;
      amount?: number;
      /** The player's parameter that holds the amount, instead of `amount`. */
      storageParameter?: string;
    },
  ) {
    super();
  }

  override async execute(): Promise<void> {
    const { userStorage, resource, amount = 0, storageParameter } = this.options;
    const given = storageParameter ? Number(userStorage.getParam(storageParameter) ?? 0) : amount;
    userStorage.giveResource(resourcesEnum[resource], given, source);
  }
}

/** Adds as many points as the event's next level needs. */
export class AddEventLevelDevConsoleCommand extends DevConsoleCommand {
  constructor(
    private readonly options: Player & {
      eventGameManager: Pick<EventGameManager, 'getEventByName'>;
      eventName: string;
    },
  ) {
    super();
  }

  override async execute(): Promise<void> {
    const { userStorage, eventGameManager, eventName } = this.options;
    const event = eventGameManager.getEventByName(eventName);
    const { pointsResourceType } = event?.config ?? {};
    if (!event || pointsResourceType === undefined) throw new Error(`${eventName} has no points`);
    userStorage.giveResource(
      pointsResourceType,
      event.getParam<number>('pointsNeededForNextLevel') ?? 0,
      source,
    );
  }
}

/** Increases a number inside one of the player's parameters. */
export class InputAddUserStorageParamDevConsoleCommand extends InputDevConsoleCommand {
  constructor(private readonly options: Player & InputOptions & { param: string; paramPath: string }) {
    super(options);
  }

  protected _onInput(text: string): void {
    const { userStorage, param, paramPath } = this.options;
    const record = userStorage.getParam<Record<string, unknown>>(param);
    if (typeof record !== 'object' || record === null) throw new Error(`No param: ${param}`);
    setByPath(record, paramPath, Number(getByPath(record, paramPath, 0)) + amountOf(text));
    userStorage.save();
  }
}
