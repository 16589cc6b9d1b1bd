import { DI } from '@quorvane/corebits';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { gameHelper } from '#scripts/legacy/components/services/gameHelper';
import { mergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { storage } from '#scripts/legacy/components/services/storage';
import { taskMetaHelper } from '#scripts/legacy/components/services/taskMetaHelper';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import { format } from '#scripts/legacy/components/sound/clips';
import { tutorialMetaHelper } from '#scripts/legacy/components/stories/tutorialMetaHelper';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import { sdks } from '#scripts/sdks/sdks';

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
