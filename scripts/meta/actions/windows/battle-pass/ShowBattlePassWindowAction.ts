import { globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { EventGameManager } from '../../../modules/events/EventGameManager';
import type { BattlePassEventGame } from '../../../modules/events/event-games/BattlePassEventGame';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';

export interface PassOptions {
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  eventGameName: string;
}

export type ShowBattlePassWindowActionOptions = BaseWindowActionOptions & PassOptions;

export function findPass({ eventGameManager, eventGameName }: PassOptions): BattlePassEventGame {
  const event = eventGameManager.getEventByName<BattlePassEventGame>(eventGameName);
  if (!event) throw new Error(`There is no battle pass "${eventGameName}"`);
  return event;
}

/** Opens one of the windows that a pass names in its table. */
export abstract class ShowBattlePassWindowAction<
  Options extends ShowBattlePassWindowActionOptions = ShowBattlePassWindowActionOptions,
> extends BaseWindowAction<Options> {
  constructor(options: Options) {
    // `run` sets the window's key.
    super({ ...options, window: '' });
    // Each time the window is opened, a new action is created for it.
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'jump');
  }

  override async run(): Promise<unknown> {
    this._window.key = this._getWindowKey();
    return super.run();
  }

  protected get _event(): BattlePassEventGame {
    return findPass(this.options);
  }

  protected abstract _getWindowKey(): string;
}

export class ShowBattlePassInfoWindowAction extends ShowBattlePassWindowAction {
  protected override _getWindowKey(): string {
    return this._event.getConfig().infoWindow ?? '';
  }
}
