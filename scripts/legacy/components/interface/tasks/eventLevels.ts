import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';

const makeoverLevels: readonly number[] = [
  resourcesEnum.makeover1Level,
  resourcesEnum.makeover2Level,
  resourcesEnum.makeover3Level,
  resourcesEnum.makeoverRudur1Level,
  resourcesEnum.makeoverRudur2Level,
  resourcesEnum.makeoverRudur3Level,
];

const eventLevels: readonly number[] = [
  ...makeoverLevels,
  resourcesEnum.halloweenLevel,
  resourcesEnum.officePartyLevel,
  resourcesEnum.officePartyNewLevel,
  resourcesEnum.gardenPartyLevel,
  resourcesEnum.xmasLevel,
];

export const isMakeoverLevel = (resource: number): boolean => makeoverLevels.includes(resource);

/** Whether tasks in event rooms wait for this level. It can't be bought: the player has to play on. */
export const isEventLevel = (resource: number): boolean => eventLevels.includes(resource);
