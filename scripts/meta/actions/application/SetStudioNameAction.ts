import { Action, type ActionOptions } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { InterfaceEvents } from '../../../common/InterfaceEvents';

export interface SetStudioNameActionOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'setParam'>;
  studioName: string;
}

/** The player has found a name for the studio. */
export class SetStudioNameAction extends Action {
  private readonly options: SetStudioNameActionOptions;

  constructor(options: SetStudioNameActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    this.options.userStorage.setParam('studioName', this.options.studioName);
    globalEvents.emit(InterfaceEvents.STUDIO_NAME);
  }
}
