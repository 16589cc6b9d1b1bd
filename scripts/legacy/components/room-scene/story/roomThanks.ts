import { globalEvents, globals } from '@quorvane/stage';
import { ask } from '#scripts/common/ask';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { config } from '#scripts/configs/config';
import { RoomEvents } from '../../meta/RoomEvents';
import { userStorage } from '../../saved-data/userStorage';
import { keepHudHidden } from '../../stories/hud';
import { isInRoom, type RoomKey } from '../currentRoom';
import '../sceneNotes';
import { service } from '#scripts/common/services';

/** For half of the tasks, or for all of them. */
export type RoomRewardKind = 'first' | 'second';

const { items } = config.meta;
const { Android, iOS } = config.general.platforms;

/** Here everybody stays where the story has put them. */
const untouched: readonly RoomKey[] = [
  ...(['officeStudio', 'officeChillout', 'artistGarden', 'artistGirlroom', 'christmasCourtyard'] as const),
  ...([
    'captainJetty',
    'treehouse',
    'desertHouse',
    'chengPenthouse',
    'chengTrophyRoom',
    'rudurCafe',
  ] as const),
  ...(['surferBedroom', 'surferTerrace', 'chaletOutside', 'chaletInside', 'castleCourtyard'] as const),
  ...(['castleHall', 'margoBedroom', 'castleBathroom', 'castleGreenhouse', 'castleKitchen'] as const),
  ...(['farmYard', 'farmDoraviRoom', 'farmCompetition', 'rudurGallery', 'motorHome', 'oldZoo'] as const),
  ...(['junkyard', 'ravaduTrophyRoom', 'rudurStudio', 'brooksGarden', 'brooksStudio'] as const),
  ...(['amusementPark', 'oldTheatre', 'williamKitchen', 'williamCafe', 'kindergarten'] as const),
  ...(['detectiveRoom', 'recordingStudio', 'museum', 'catCafe', 'emberShop', 'robinRoom'] as const),
  ...(['makeupRoom', 'musicBar', 'observatory', 'hotelLobby', 'hotelRoom', 'bookClub'] as const),
  ...(['genderParty', 'grannieGarden', 'fitnessRoom', 'magicSalon', 'arabBazaar', 'babiesRoom'] as const),
];

/** The characters thank the player. Ends when he has heard them out. */
export async function thankPlayer(kind: RoomRewardKind): Promise<void> {
  gatherCharacters(kind);
  globalEvents.emit(RoomEvents.SHOW_PANEL, false, false, { skipInterface: true });
  keepHudHidden();
  globalEvents.emit(InterfaceEvents.HIDE, { force: true, silent: true });
  const dialogName = `dialog_room${globals.currentRoom?.configId}_${kind}_tasks_reward`;
  await ask(DialogEvents.EXECUTE, (cb) => [{ dialogName, cb }]);
}

/** The room is as it was before the thanks, and the story goes on. */
export function goOnAfterThanks(kind: RoomRewardKind): void {
  if (globals.currentRoom) {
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
  if (isInRoom(...untouched) || (isInRoom('surferIsland') && kind === 'first')) return;
  const withoutAnimation = true;
  globalEvents.emit(RoomEvents.SHOW_CHARACTERS, true, { withoutAnimation });
  if (isInRoom('surferIsland')) return;
  const specificCharacters = [items.Character_Doravi, items.Character_Robin].map(Number);
  const onTheirSpots = { specificCharacters, isForced: true, isManual: true, withoutAnimation };
  globalEvents.emit(RoomEvents.SHOW_CHARACTERS, true, onTheirSpots);
}

/** While furniture is being placed, its panel has the screen for itself and brings the interface back. */
function mayShowInterface(kind: RoomRewardKind): boolean {
  if (kind === 'second') return !isInRoom('officeTrophy');
  const { controlPanelOpen } = globals;
  return !(globals[GameFlags.CONTROL_PANEL_SHOWING] || controlPanelOpen || globals[GameFlags.PLACING_ITEM]);
}
