import { untilLineLost } from '@quorvane/stage';
import { AssetsManagerPreloadCharactersStrategy } from '../../assets-manager/strategies/AssetsManagerPreloadCharactersStrategy';
import { AssetsManagerPreloadRoomPreviewStrategy } from '../../assets-manager/strategies/AssetsManagerPreloadRoomPreviewStrategy';
import { AssetsManagerPreloadWindowsStrategy } from '../../assets-manager/strategies/AssetsManagerPreloadWindowsStrategy';
import { LoadingState } from '../LoadingState';

const PROGRESS_KEY = 'gameLoaderPlayrigStateProgress';

/** Windows, characters and room pictures that may be needed at any moment. */
export class PlayrigState extends LoadingState {
  static readonly PROGRESS_KEY_WINDOWS = `${PROGRESS_KEY}Windows`;
  static readonly PROGRESS_KEY_CHARACTERS = `${PROGRESS_KEY}Characters`;
  static readonly PROGRESS_KEY_ROOM_PREVIEW = `${PROGRESS_KEY}RoomPreview`;

  protected override async _load(): Promise<void> {
    this.context.asyncEmitAnalyticsEvent('game', 'loadWindowsStarted');
    const loading = Promise.all([
      this._request(PlayrigState.PROGRESS_KEY_WINDOWS, { strategy: AssetsManagerPreloadWindowsStrategy.KEY }),
      this._request(PlayrigState.PROGRESS_KEY_CHARACTERS, {
        strategy: AssetsManagerPreloadCharactersStrategy.KEY,
      }),
      this._request(PlayrigState.PROGRESS_KEY_ROOM_PREVIEW, {
        strategy: AssetsManagerPreloadRoomPreviewStrategy.KEY,
      }),
    ]);
    // Later on each comes when it is asked for, too.
    await (this.context.isFirstLoad ? loading : untilLineLost(loading));
  }
}
