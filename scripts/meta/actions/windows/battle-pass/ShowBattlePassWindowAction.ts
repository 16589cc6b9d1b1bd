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
export abstract class ShowBattlePassWindowAction extends BaseWindowAction {
  private readonly pass: PassOptions;

  constructor(options: ShowBattlePassWindowActionOptions) {
    // `run` sets the window's key.
    super({ ...options, window: '' });
    // Each time the window is opened, a new action is created for it.
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'jump');
    this.pass = options;
  }

  override async run(): Promise<unknown> {
    this._window.key = this._getWindowKey();
    return super.run();
  }

  protected get _event(): BattlePassEventGame {
    return findPass(this.pass);
  }

  protected abstract _getWindowKey(): string;
}

export class ShowBattlePassInfoWindowAction extends ShowBattlePassWindowAction {
  protected override _getWindowKey(): string {
    return this._event.getConfig().infoWindow ?? '';
  }
}
