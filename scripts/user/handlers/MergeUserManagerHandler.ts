import { WindowComponent } from '@quorvane/playrig';
import type { TextKey } from '#assets/locales/TextKey';
import { opensDuring } from '#scripts/common/opensDuring';
import { untilWindow } from '#scripts/common/waits';
import { config } from '#scripts/configs/config';
import { textKeys } from '#scripts/configs/textKeys';
import type { UserData } from '../UserData';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';
import { DEVICE_COPY } from '../UserRecord';

export interface MergeUserManagerHandlerOptions {
  actionManager: { run(key: string, options: object): Promise<unknown> };
  platformLauncher?: { complete(): Promise<unknown> } | null;
  /** The action that shows the player the records to choose from. */
  mergeAction: string;
}

/** One card in the choice of records. */
export interface MergeOption {
  /** The record's id, or `DEVICE_COPY`. */
  id: string;
  /** The room that the record has reached. */
  roomLabel: TextKey;
  resources: UserData['data']['resources'];
}

/** Lets the player choose when the accounts lead to several records. */
export class MergeUserManagerHandler extends UserManagerHandler {
  private readonly options: MergeUserManagerHandlerOptions;

  constructor(options: MergeUserManagerHandlerOptions) {
    super();
    this.options = options;
  }

  override async afterSync(
    _manager: UserOperations,
    _all: Authorizations,
    records: UserData[],
  ): Promise<void> {
    // The backend can only merge records that it has created, which gave them an id.
    if (records.filter(({ id }) => id).length <= 1) return;
    // Some platforms cover the game with a loading screen until this call.
    await this.options.platformLauncher?.complete();
    await this.choose(records.map(optionOf));
  }

  /** Completes when the window is closed, or if it never opened. */
  private choose(mergeData: MergeOption[]): Promise<void> {
    const { actionManager, mergeAction } = this.options;
    // Nobody can play before choosing, so nothing in the game may hold the window back.
    return untilWindow(WindowComponent.EVENT_HIDDEN, (callbackOptions) =>
      actionManager.run(mergeAction, { mergeData, ...opensDuring.anything, ...callbackOptions }),
    );
  }
}

function optionOf(record: UserData): MergeOption {
  const { data, deviceCopy } = record;
  const id = deviceCopy ? DEVICE_COPY : record.id;
  return { id, roomLabel: textKeys.roomTitle(furthestRoom(record)), resources: data.resources };
}

/** Returns the furthest room of the story that is open, or 0, the first room, if none is. */
function furthestRoom({ data }: UserData): number {
  const { roomsConfig } = config.meta;
  let [configId, rank] = [0, 0];
  for (const state of Object.values(data.rooms ?? {})) {
    const room = state?.opened ? roomsConfig[state.configId] : undefined;
    if (!room?.available || room.eventRoom || !((room.rank ?? 0) > rank)) continue;
    [configId, rank] = [state.configId, room.rank ?? 0];
  }
  return configId;
}
