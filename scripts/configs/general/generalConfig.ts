import { twoWay } from '../twoWay';
import { dialogCharacters } from './dialogCharacters';
import { dialogManagerState } from './dialogManagerState';
import { experienceLevels } from './experienceLevels';
import { languages } from './languages';
import {
  APP_BUILD_PLATFORM,
  APP_DISTRIBUTION_PLATFORM,
  type DistributionPlatform,
} from './platformConfigConstants';
import { type ResourceId, resourcesEnum } from './resourcesEnum';
import { pay, payItem, type RewardRecord } from './rewardRecord';
import { shop } from './shop';

const { crystal, energy, experienceLevel, freeUnlock, inventorySlot, money } = resourcesEnum;
const minute = 60_000;

export const generalConfig = {
  resources: twoWay(resourcesEnum),
  daysOfWeek: twoWay({
    sunday: 0,
    monday: 1,
    tuesday: 2,
    wednesday: 3,
    thursday: 4,
    friday: 5,
    saturday: 6,
  }),
  platforms: twoWay(APP_BUILD_PLATFORM),
  appPlatforms: twoWay(APP_DISTRIBUTION_PLATFORM),
  /** Where the shop opens when the player touches the counter of a resource. */
  resourceToShopCategory: { [crystal]: 'hardCurrencyPacks' } as Partial<Record<ResourceId, string>>,
  experienceLevels,
  initialResources: {
    [money]: 0,
    [crystal]: 50,
    [energy]: 100,
    [experienceLevel]: 1,
    [inventorySlot]: 5,
    [freeUnlock]: 10,
  } as Partial<Record<ResourceId, number>>,
  /** Resources that refill with time. */
  energyTypes: [energy] as ResourceId[],
  /** Time refills energy up to this amount. */
  maxEnergyRestoreAmount: 100,
  /** Seconds for one unit. */
  energyRecoveryTimeout: 120,
  /** From this level on, free unlocks can't be used any more. */
  freeUnlockMaxLevel: 10,
  /** A pause of this length ends a session. */
  sessionTTL: 30 * minute,
  shop,
  dialogCharacters: twoWay(dialogCharacters),
  dialogManagerState,
  ...languages,
  /** Links for Facebook Instant, by text key. On other platforms, they are in the language files. */
  urls: {} as Record<string, string>,
  /** Names of the player's id on the platforms. Only `config.getCurrentUserIdKey` reads them. */
  platformUserIdKeys: { [APP_DISTRIBUTION_PLATFORM.GooglePlay]: 'googlePlayId' } as Partial<
    Record<DistributionPlatform, string>
  >,
  /** The folder with the prefabs of the resources' icons. */
  resourcesPath: 'resources',
  /** Resources whose icons are loaded when the game starts. */
  loadResources: [money, crystal, energy, experienceLevel] as ResourceId[],
  gameBirthdayRewards: [pay('crystal', 100), payItem('chest-1')] as RewardRecord[],
  /** For the player's work in the gallery, which has closed. */
  galleryCompensation: [pay('crystal', 50)] as RewardRecord[],
  requiredLevelToGalleryCompensation: 10,
  /** From this level on, a window tells the player how to earn rubies. */
  requiredLevelToGetStartBoosters: 5,
  /** Crystals by the number of completed episodes, from none on. */
  finalMakeoverCrystalReward: [0, 20, 50, 100],
  finalMakeoverRudurCrystalReward: [0, 20, 50, 100],
  /** Percent of the studio's tasks after which starter packs are sold. */
  officeStudioProgressForStarterPasksStart: 50,
  /** With a full inventory and no more free cells than this, the second starter pack is offered again. */
  starterOffer2EmptyCellsLimit: 3,
  /** Whether the panel of the selected item counts down to the moment when the item can be used. */
  showMergeEntityInfoTimer: true,
  /** Whether the merge board has buttons for offers. */
  showMergeOfferWidgets: true,
  /**
   * After this step of the introduction, whose steps begin below 0, the merge board's button for affordable
   * tasks opens the room along with its list of tasks.
   */
  availableMetaTasksInfoTutorialStepForWindow: -5,
};
