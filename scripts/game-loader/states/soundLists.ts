import { config } from '#scripts/configs/config';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { tuneNames } from '#scripts/configs/general/sounds';
import { cleaningSoundOf } from '#scripts/configs/meta/cleaningSounds';
import { SceneName } from '#scripts/scene-manager/SceneName';

const words = (text: string): readonly string[] => text.trim().split(/\s+/);

/** The sounds to load for a scene. When a board loads, those of the room (`Main`) are there already. */
export const sceneSounds: Readonly<Record<string, readonly string[]>> = {
  [SceneName.Intro]: words('introMusic introFrame3 introFrame6'),
  [SceneName.Main]: words(`
    select drop refuse buttonClick windowAppear windowClose jump characterAppear textAppear
    notificationAppear placeFurniture furnitureSold broomClean cleaningFinal beautyStarFly beautyStarGet
    beautyStarNew charactersHighFive_laugh charactersHighFive_clap jumpSound fireworkSound
    levelWinFireworks1 doraviInfoLevel doraviWinLevel screenshot bucksAccrual purchase`),
  [SceneName.Merge]: words(`
    completeTask earnCrystal earnEnergy earnExperience earnMoney bombexplode emitEntity entitySold merge1
    merge2 merge3 merge4 merge5 merge6 merge7 showGreenMark openChest popFromStorage removeWeb
    timerAccelerate effectSeparate effectDuplicate effectAccelerate accumulate1 accumulate2 accumulate3
    addFuel musicGarden openPack showPack`),
  [SceneName.BoardGame]: words('rewardCell boardGameMusic building jump dices moveBack'),
};

/** Whether a sound is music. Those files are long, and would hold up everything else. */
export const isTune = (name: string): boolean => (tuneNames as readonly string[]).includes(name);

/** Includes the sound of the room's cleaning, and its music, which plays from the first touch on. */
export function roomSounds(roomId: number): string[] {
  const { roomsConfig, defaultMetaMusic } = config.meta;
  const { roomMusic = defaultMetaMusic, ...others } = roomsConfig[roomId]?.sounds ?? {};
  const cleaning = cleaningSoundOf(roomId) ?? [];
  return [...sceneSounds[SceneName.Main]!, roomMusic, ...Object.values(others)].concat(cleaning);
}

const firstMakeover = words('musicMakeover podium cottonPad perfume powder shower');
const secondMakeover = words('musicMakeover podium');
const thirdMakeover = words('musicMakeover cross gems plateAppear star');

/** The sounds that a timed event adds, whatever the scene. */
export const eventSounds: Readonly<Record<string, readonly string[]>> = {
  [EventNames.OFFICE_PARTY]: words('officePartyMusic musicRoom2'),
  [EventNames.MAKEOVER_1]: firstMakeover,
  [EventNames.MAKEOVER_RUDUR_1]: firstMakeover,
  [EventNames.MAKEOVER_2]: secondMakeover,
  [EventNames.MAKEOVER_RUDUR_2]: secondMakeover,
  [EventNames.MAKEOVER_3]: thirdMakeover,
  [EventNames.MAKEOVER_RUDUR_3]: thirdMakeover,
  [EventNames.PRECISE_THROW]: words('earnHalloweenPoint'),
  [EventNames.HALLOWEEN]: words('musicHalloween halloweenCompleteTask earnHalloweenPoint'),
  [EventNames.XMAS]: words('musicXmas'),
};
