import { pay } from '../general/rewardRecord';
import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, work } from './taskRows';

export const christmasCourtyardMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'yardCleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 40, resource: 'snowflake', actionId: 'firstRoomCleaning' },
      pay('newYearPoint', 18),
    ),
    2: furnish(
      'placeTreeMetaTask',
      { group: 2, icon: 'garden', kind: 'christmasTree' },
      gift('ny-giftbag-1'),
      pay('newYearPoint', 49),
    ),
    3: furnish(
      'placeCastleFoundationMetaTask',
      { group: 3, icon: 'interaction', kind: 'castlePart1' },
      gift('closed-ny-spruce-1'),
      pay('newYearPoint', 56),
    ),
    4: furnish(
      'placeCarouselFoundationMetaTask',
      { group: 4, icon: 'interaction', kind: 'carouselPart1' },
      pay('newYearPoint', 53),
    ),
    5: work(
      'snowballGameMetaTask',
      { group: 5, icon: 'interaction', price: 140, resource: 'snowflake', actionId: 'startSnowBallGame' },
      pay('newYearPoint', 28),
    ),
    // `checkCompositeItemsByTask` changes furniture that stays: the tree grows here and is decorated later.
    6: work(
      'upgradeTreeMetaTask',
      {
        group: 6,
        icon: 'interaction',
        price: 280,
        resource: 'snowflake',
        actionId: 'checkCompositeItemsByTask',
      },
      gift('ny-fridge-3'),
      gift('closed-ny-stove-1'),
      pay('newYearPoint', 56),
    ),
    7: furnish(
      'upgradeCarouselMetaTask',
      { group: 7, icon: 'interaction', kind: 'carouselPart2' },
      pay('newYearPoint', 68),
    ),
    8: furnish(
      'upgradeCastleMetaTask',
      { group: 7, icon: 'interaction', kind: 'castlePart2' },
      pay('newYearPoint', 72),
    ),
    9: work(
      'upgradeTreeMetaTask',
      {
        group: 8,
        icon: 'interaction',
        price: 320,
        resource: 'snowflake',
        actionId: 'checkCompositeItemsByTask',
      },
      gift('ny-giftbox-1'),
      pay('newYearPoint', 64),
    ),
    10: furnish(
      'upgradeCarouselMetaTask',
      { group: 8, icon: 'interaction', kind: 'carouselPart3' },
      pay('newYearPoint', 74),
    ),
    11: work(
      'upgradeTreeMetaTask',
      {
        group: 8,
        icon: 'interaction',
        price: 390,
        resource: 'snowflake',
        actionId: 'checkCompositeItemsByTask',
      },
      pay('newYearPoint', 78),
    ),
    12: furnish(
      'placeSleighMetaTask',
      { group: 9, icon: 'interaction', kind: 'sleighPart1' },
      pay('newYearPoint', 70),
    ),
    13: furnish(
      'upgradeCastleMetaTask',
      { group: 9, icon: 'interaction', kind: 'castlePart3' },
      pay('newYearPoint', 80),
    ),
    14: work(
      'upgradeTreeMetaTask',
      {
        group: 9,
        icon: 'interaction',
        price: 420,
        resource: 'snowflake',
        actionId: 'checkCompositeItemsByTask',
      },
      pay('newYearPoint', 84),
    ),
    15: furnish(
      'upgradeSleighMetaTask',
      { group: 10, icon: 'interaction', kind: 'sleighPart2' },
      pay('newYearPoint', 76),
    ),
    16: work(
      'snowballGameMetaTask',
      { group: 11, icon: 'interaction', price: 430, resource: 'snowflake', actionId: 'startSnowBallGame' },
      gift('ny-giftbox-1'),
      pay('newYearPoint', 86),
    ),
    17: furnish(
      'upgradeSnowmanMetaTask',
      { group: 12, icon: 'interaction', kind: 'snowmanPart1' },
      pay('newYearPoint', 90),
    ),
    18: furnish(
      'upgradeSleighMetaTask',
      { group: 12, icon: 'interaction', kind: 'sleighPart3' },
      pay('newYearPoint', 82),
    ),
    19: work(
      'upgradeTreeMetaTask',
      {
        group: 12,
        icon: 'interaction',
        price: 460,
        resource: 'snowflake',
        actionId: 'checkCompositeItemsByTask',
      },
      pay('newYearPoint', 92),
    ),
    20: furnish(
      'upgradeSnowmanMetaTask',
      { group: 13, icon: 'interaction', kind: 'snowmanPart2' },
      pay('newYearPoint', 96),
    ),
    21: furnish(
      'upgradeCastleMetaTask',
      { group: 13, icon: 'interaction', kind: 'castlePart4' },
      pay('newYearPoint', 88),
    ),
    22: work(
      'upgradeTreeMetaTask',
      {
        group: 13,
        icon: 'interaction',
        price: 490,
        resource: 'snowflake',
        actionId: 'checkCompositeItemsByTask',
      },
      pay('newYearPoint', 98),
    ),
    23: work(
      'garlandMetaTask',
      { group: 14, icon: 'interaction', price: 510, resource: 'snowflake' },
      pay('newYearPoint', 102),
    ),
    24: furnish(
      'upgradeSleighMetaTask',
      { group: 14, icon: 'interaction', kind: 'sleighPart4' },
      pay('newYearPoint', 94),
    ),
    25: furnish(
      'upgradeSnowmanMetaTask',
      { group: 14, icon: 'interaction', kind: 'snowmanPart3' },
      gift('ny-giftbox-1'),
      pay('newYearPoint', 104),
    ),
    26: furnish(
      'upgradeCarouselMetaTask',
      { group: 15, icon: 'interaction', kind: 'carouselPart4' },
      pay('newYearPoint', 108),
    ),
    27: work(
      'upgradeTreeMetaTask',
      {
        group: 15,
        icon: 'interaction',
        price: 500,
        resource: 'snowflake',
        actionId: 'checkCompositeItemsByTask',
      },
      pay('newYearPoint', 100),
    ),
    28: furnish(
      'upgradeCastleMetaTask',
      { group: 15, icon: 'interaction', kind: 'castlePart5' },
      pay('newYearPoint', 110),
    ),
    29: work(
      'upgradeTreeMetaTask',
      {
        group: 16,
        icon: 'interaction',
        price: 570,
        resource: 'snowflake',
        actionId: 'checkCompositeItemsByTask',
      },
      pay('newYearPoint', 114),
    ),
    30: furnish(
      'upgradeSnowmanMetaTask',
      { group: 16, icon: 'interaction', kind: 'snowmanPart4' },
      pay('newYearPoint', 106),
    ),
    31: furnish(
      'upgradeSleighMetaTask',
      { group: 16, icon: 'interaction', kind: 'sleighPart5' },
      gift('ny-giftbox-1'),
      pay('newYearPoint', 116),
    ),
    32: furnish(
      'upgradeCarouselMetaTask',
      { group: 17, icon: 'interaction', kind: 'carouselPart5' },
      pay('newYearPoint', 120),
    ),
    33: work(
      'upgradeTreeMetaTask',
      {
        group: 17,
        icon: 'interaction',
        price: 560,
        resource: 'snowflake',
        actionId: 'checkCompositeItemsByTask',
      },
      pay('newYearPoint', 112),
    ),
    34: furnish(
      'upgradeCastleMetaTask',
      { group: 18, icon: 'interaction', kind: 'castlePart6' },
      pay('newYearPoint', 122),
    ),
    35: work(
      'upgradeTreeMetaTask',
      {
        group: 18,
        icon: 'interaction',
        price: 630,
        resource: 'snowflake',
        actionId: 'checkCompositeItemsByTask',
      },
      pay('newYearPoint', 126),
    ),
    36: furnish(
      'upgradeSnowmanMetaTask',
      { group: 18, icon: 'interaction', kind: 'snowmanPart5' },
      pay('newYearPoint', 118),
    ),
    37: furnish(
      'upgradeCarouselMetaTask',
      { group: 19, icon: 'interaction', kind: 'carouselPart6' },
      gift('ny-giftbox-1'),
      pay('newYearPoint', 128),
    ),
    38: furnish(
      'upgradeSleighMetaTask',
      { group: 20, icon: 'interaction', kind: 'sleighPart6' },
      pay('newYearPoint', 132),
    ),
    39: work(
      'upgradeTreeMetaTask',
      {
        group: 21,
        icon: 'interaction',
        price: 620,
        resource: 'snowflake',
        actionId: 'checkCompositeItemsByTask',
      },
      pay('newYearPoint', 124),
    ),
    40: work(
      'photoMetaTask',
      { group: 22, icon: 'interaction', price: 670, resource: 'snowflake', actionId: 'takeNewYearPhoto' },
      pay('newYearPoint', 134),
    ),
  },
  openNewRoomTask: null,
};
