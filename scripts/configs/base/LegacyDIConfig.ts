import { DI } from '@quorvane/corebits';
import { languageHelper } from '../../legacy/components/language/languageHelper';
import { userStorage } from '../../legacy/components/saved-data/userStorage';
import { gameHelper } from '../../legacy/components/services/gameHelper';
import { mergeHelper } from '../../legacy/components/services/mergeHelper';
import { metaHelper } from '../../legacy/components/services/metaHelper';
import { storage } from '../../legacy/components/services/storage';
import { taskMetaHelper } from '../../legacy/components/services/taskMetaHelper';
import { timerHelper } from '../../legacy/components/services/timerHelper';
import { format } from '../../legacy/components/sound/clips';
import { tutorialMetaHelper } from '../../legacy/components/stories/tutorialMetaHelper';
import { MergeEntitiesConfig } from '../../merge-game/configs/MergeEntitiesConfig';
import { sdks } from '../../sdks/sdks';

/** Objects that the container doesn't create. They live as long as the game. */
export const LegacyDIConfig = {
  userStorage: DI.value(userStorage),
  sdks: DI.value(sdks),
  languageHelper: DI.value(languageHelper),
  metaHelper: DI.value(metaHelper),
  taskMetaHelper: DI.value(taskMetaHelper),
  tutorialMetaHelper: DI.value(tutorialMetaHelper),
  mergeHelper: DI.value(mergeHelper),
  gameHelper: DI.value(gameHelper),
  timerHelper: DI.value(timerHelper),
  /** For the loader, which only needs to know whether sounds are "mp3" or "ogg". */
  soundManager: DI.value({ format }),
  storage: DI.value(storage),
  MergeEntitiesConfig: DI.value(MergeEntitiesConfig),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    soundManager: object;
  }
}
