import { untilConnectionLost } from '@quorvane/stage';
import { AssetsManagerPreloadCharactersStrategy } from '#scripts/assets-manager/strategies/AssetsManagerPreloadCharactersStrategy';
import { AssetsManagerPreloadRoomPreviewStrategy } from '#scripts/assets-manager/strategies/AssetsManagerPreloadRoomPreviewStrategy';
import { AssetsManagerPreloadWindowsStrategy } from '#scripts/assets-manager/strategies/AssetsManagerPreloadWindowsStrategy';
import { AssetsManagerWindowStrategy } from '#scripts/assets-manager/strategies/AssetsManagerWindowStrategy';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { LoadingState } from '../LoadingState';

const lostConnection = {
  strategy: AssetsManagerWindowStrategy.KEY,
  options: { windowKey: WINDOWS.CONNECTION_ERROR },
};
const PROGRESS_KEY = 'gameLoaderPlayrigStateProgress';

/** Loads windows, characters and room pictures that may be needed at any moment. */
export class PlayrigState extends LoadingState {
  static readonly PROGRESS_KEY_WINDOWS = `${PROGRESS_KEY}Windows`;
  static readonly PROGRESS_KEY_CHARACTERS = `${PROGRESS_KEY}Characters`;
  static readonly PROGRESS_KEY_ROOM_PREVIEW = `${PROGRESS_KEY}RoomPreview`;

  protected override async _load(): Promise<void> {
    this.context.asyncEmitAnalyticsEvent('game', 'loadWindowsStarted');
    // The other windows must not delay the first dialog: they are loaded when the player sees the first room.
    const windows = this.context.isFirstLoad
      ? lostConnection
      : { strategy: AssetsManagerPreloadWindowsStrategy.KEY };
    const loading = Promise.all([
      this._request(PlayrigState.PROGRESS_KEY_WINDOWS, windows),
      this._request(PlayrigState.PROGRESS_KEY_CHARACTERS, {
        strategy: AssetsManagerPreloadCharactersStrategy.KEY,
      }),
      this._request(PlayrigState.PROGRESS_KEY_ROOM_PREVIEW, {
        strategy: AssetsManagerPreloadRoomPreviewStrategy.KEY,
      }),
    ]);
    // After the first load, anything missing can still be loaded when it is needed.
    await (this.context.isFirstLoad ? loading : untilConnectionLost(loading));
  }
}
