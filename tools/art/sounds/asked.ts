import { mergeConfig } from '#scripts/configs/merge/mergeConfig';
import { metaConfig } from '#scripts/configs/meta/metaConfig';

const board =
  'merge1 merge2 merge3 merge4 merge5 merge6 merge7 emitEntity popFromStorage entitySold completeTask ' +
  'showGreenMark earnMoney earnCrystal earnEnergy earnExperience removeWeb timerAccelerate effectSeparate ' +
  'effectDuplicate effectAccelerate accumulate1 accumulate2 accumulate3 addFuel bombexplode openChest ' +
  'openPack showPack';

const rooms =
  'buttonClick windowAppear windowClose characterAppear textAppear notificationAppear placeFurniture ' +
  'broomClean beautyStarFly beautyStarGet beautyStarNew jumpSound fireworkSound levelWinFireworks1 ' +
  'doraviInfoLevel doraviWinLevel screenshot bucksAccrual purchase';

/** What the board and the rooms load before they open. */
export const askedSounds = [
  mergeConfig.defaultMergeMusic,
  metaConfig.defaultMetaMusic,
  ...board.split(' '),
  ...rooms.split(' '),
];
