import { makeovers } from './makeovers';
import { ownScenes } from './ownScenes';
import type { StoryScene } from './StoryTask';
import {
  afterFixedParts,
  afterScenery,
  atOnce,
  changeFixedParts,
  clearTheStage,
  forEvent,
  onClearStage,
  withScenery,
} from './steps';
import { hideInterface, launch } from './storyScripts';

/** Scenes of tasks that name theirs as `actionName`. Those with an `actionId` are in `scenesByAction`. */
const namedScenes = {
  callSurferMetaTask: onClearStage('launchCallSurferMetaTaskDialog'),
  kennyMetaTask: onClearStage('launchKennyMetaTaskDialog'),
  aboutSpiritMetaTask: onClearStage('launchAboutSpiritMetaTaskDialog'),
  bonfireRestMetaTask: onClearStage('launchBonfireRestMetaTaskDialog'),
  aboutCaptainMetaTask: onClearStage('launchAboutCaptainMetaTaskDialog'),
  aboutSurferMetaTask: onClearStage('launchAboutSurferMetaTaskDialog'),
  talkTillMorningMetaTask: async (task, stage) => {
    hideInterface();
    await changeFixedParts(task, stage);
    // Only needed to block touches: the interface is hidden already.
    clearTheStage();
    await launch('launchTalkTillMorningMetaTaskDialog');
  },
  footprintsMetaTask: onClearStage('launchFootprintsMetaTaskDialog'),
  summonSpiritMetaTask: onClearStage('launchSummonSpiritMetaTaskDialog'),
  revealSpiritMetaTask: onClearStage('launchRevealSpiritMetaTaskDialog'),
  talkHeartToHeartMetaTask: onClearStage('launchHeartToHeartMetaTaskDialog'),
  getToKnowHakimMetaTask: onClearStage('launchGetToKnowHakimMetaTask'),
  // The fourth letter is a Cyrillic one, and the tasks spell it the same way.
  petСamelMetaTask: onClearStage('launchPetСamelMetaTask'),
} satisfies Record<string, StoryScene>;

export const storyScenes = {
  startGirlRoomFinalDialog: atOnce('launchPictureGiftChain'),
  startRavaduIntro: afterFixedParts('launchRavaduIntroDialog'),
  startFindEvidenceDialog: atOnce('launchFindEvidenceDialog'),
  startTalkSheikhDialog: atOnce('launchTalkSheikhDialog'),
  startOfficePartyFun: atOnce('launchOfficePartyFunTimeTask'),
  startGardenPartyFun: atOnce('launchGardenPartyFunTimeTask'),
  startFirstCleanDialog: afterFixedParts('launchFirstCleanDialog'),
  startDoorPlateDialog: afterFixedParts('launchDoorPlateChain'),
  startWeddingKissDialog: afterFixedParts('launchWeddingKissChain'),
  startDestroyWallDialog: withScenery('launchDestroyWallDialog'),
  partyLightEnable: withScenery('launchPartyLightEnableTask'),
  captainReedPaper: withScenery('launchCaptainReedPaperTask'),
  captainDrainWater: afterScenery('launchDrainWaterTask'),
  captainGoTrip: afterScenery('launchGoTripTask'),
  collectionTutorial: forEvent('launchCollectionTutorialChain'),
  collectionPrestigeTutorial: forEvent('launchCollectionPrestigeTutorialChain'),
  battlePassTutorial: forEvent('launchBattlePassTutorialChain'),
  ...ownScenes,
  ...makeovers,
  ...namedScenes,
} satisfies Record<string, StoryScene>;

export type StorySceneName = keyof typeof storyScenes;

/** Which scene plays for the `actionId` of a task. Timed events request theirs by such an id, too. */
export const scenesByAction: Readonly<Record<string, StorySceneName>> = {
  eveGiftPicture: 'startGirlRoomFinalDialog',
  openOfficeDoor: 'startRavaduIntro',
  findEvidence: 'startFindEvidenceDialog',
  talkSheikh: 'startTalkSheikhDialog',
  partyFun: 'startOfficePartyFun',
  gardenPartyFun: 'startGardenPartyFun',
  firstClean: 'startFirstCleanDialog',
  hangDoorplate: 'startDoorPlateDialog',
  weddingKiss: 'startWeddingKissDialog',
  destroyWall: 'startDestroyWallDialog',
  partyLightEnable: 'partyLightEnable',
  captainReedPaper: 'captainReedPaper',
  captainDrainWater: 'captainDrainWater',
  captainGoTrip: 'captainGoTrip',
  collectionTutorial: 'collectionTutorial',
  collectionPrestigeTutorial: 'collectionPrestigeTutorial',
  battlePassTutorial: 'battlePassTutorial',
  startSnowBallGame: 'startSnowBallGame',
  takeNewYearPhoto: 'takeNewYearPhoto',
  takeReward: 'startTakeRewardDialog',
  seeReward: 'startSeeRewardDialog',
  monsterScene: 'chaletInsideMonsterScene',
  secondClean: 'startSecondCleanDialog',
  beginWork: 'startBeginWorkDialog',
  continueWork: 'startContinueWorkDialog',
  finishWork: 'startFinishWorkDialog',
  captainCutTape: 'captainCutTape',
  runBath: 'startRunBathDialog',
  placeCandles: 'startPlaceCandlesDialog',
  doraviRelax: 'startDoraviRelaxDialog',
  startBrooksGardenFountain: 'startBrooksGardenFountain',
  makeover1TakeShower: 'startMakeover1TakeShower',
  makeover1ApplyMask: 'startMakeover1ApplyMask',
  makeover1WashOffMask: 'startMakeover1WashOffMask',
  makeover1ApplyPerfume: 'startMakeover1ApplyPerfume',
  makeover2RemoveCurles: 'startMakeover2RemoveCurles',
  makeover2TakeShower: 'startMakeover2TakeShower',
  makeover2ApplyMask: 'startMakeover2ApplyMask',
  makeover2WashOffMask: 'startMakeover2WashOffMask',
  makeover2ApplyPerfume: 'startMakeover2ApplyPerfume',
};
