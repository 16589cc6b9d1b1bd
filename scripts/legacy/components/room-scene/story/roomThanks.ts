import { globalEvents, globals } from '@quorvane/stage';
import { ask } from '#scripts/common/ask';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { RoomEvents } from '../../meta/RoomEvents';
import { userStorage } from '../../saved-data/userStorage';
import { keepHudHidden } from '../../stories/hud';
import { isInRoom, type RoomKey } from '../currentRoom';

/** For half of the tasks, or for all of them. */
export type RoomRewardKind = 'first' | 'second';

const { items } = config.meta;
const { Android, iOS } = config.general.platforms;

/** Rooms in which the characters gather for the thanks. Elsewhere they stay where the story has put them. */
const gathering: readonly RoomKey[] = [
  'officeFrontYard',
  'richladyGarden',
  'richladyBathroom',
  'richladyKitchen',
  'sheikhGarden',
  'sheikhRoom',
  'artistGarret',
  'captainCabin',
  'chengFamilyhouse',
  'surferWedding',
  'officeTrophy',
  'officeParty',
  'officePartyNew',
  'gardenParty',
  'frontYardHalloween',
  'chilloutXmas',
  'makeoverRoom1',
  'makeoverRoom2',
  'makeoverRoom3',
  'makeoverRudurRoom1',
  'makeoverRudurRoom2',
  'makeoverRudurRoom3',
];

/** Lets the characters thank the player. Resolves when the dialog is over. */
export async function thankPlayer(kind: RoomRewardKind): Promise<void> {
  gatherCharacters(kind);
  // Closes the furniture panel, unless a piece is on trial. The interface stays hidden.
  globalEvents.emit(RoomEvents.SHOW_PANEL, false, false, { skipInterface: true });
  keepHudHidden();
  globalEvents.emit(InterfaceEvents.HIDE, { force: true, silent: true });
  const dialogName = `dialog_room${globals.currentRoom?.configId}_${kind}_tasks_reward`;
  await ask(DialogEvents.EXECUTE, (cb) => [{ dialogName, cb }]);
}

/** Puts the room back as it was before the thanks, and lets the story go on. */
export function goOnAfterThanks(kind: RoomRewardKind): void {
  if (globals.currentRoom) {
    // A field of the saved record that the game itself never reads.
    globals.currentRoom['lastSeenPercentDialog'] = 50;
    delete globals.currentRoom.dueThanks;
  }
  userStorage.save();
  globalEvents.emit(RoomEvents.UPDATE_CHARACTERS, { isForced: true });
  if (kind === 'second') globalEvents.emit(RoomSceneEvents.TUTORIAL_UPDATED);
  else if (isInRoom('officeStudio') && [Android, iOS].includes(config.currentPlatform))
    globals.showRateWindow = true;
  if (mayShowInterface(kind)) {
    const options = { force: true, showPreviousItems: true, silent: true };
    globalEvents.emit(InterfaceEvents.SHOW, options);
  }
  service('tutorialMetaHelper').checkerEnabled(true);
  service('tutorialMetaHelper').checkTutorial();
}

function gatherCharacters(kind: RoomRewardKind): void {
  // On the surfer's island, the characters reappear only for the last thanks, wherever they stand.
  const isComingBack = isInRoom('surferIsland') && kind === 'second';
  if (!isInRoom(...gathering) && !isComingBack) return;
  const withoutAnimation = true;
  globalEvents.emit(RoomEvents.SHOW_CHARACTERS, true, { withoutAnimation });
  if (isComingBack) return;
  const specificCharacters = [items.Character_Doravi, items.Character_Robin].map(Number);
  const onTheirSpots = { specificCharacters, isForced: true, isManual: true, withoutAnimation };
  globalEvents.emit(RoomEvents.SHOW_CHARACTERS, true, onTheirSpots);
}

/**
 * While furniture is being placed, its panel needs the screen, and brings the interface back itself. After
 * the last task, the interface comes back in any case.
 */
function mayShowInterface(kind: RoomRewardKind): boolean {
  if (kind === 'second') return true;
  const { controlPanelOpen } = globals;
  return !(globals[GameFlags.CONTROL_PANEL_SHOWING] || controlPanelOpen || globals[GameFlags.PLACING_ITEM]);
}
