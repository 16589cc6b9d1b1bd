import { eventTasks, furnish, gift, work } from './taskRows';

export const officePartyNewMetaTasksConfig = eventTasks('officePartyNewLevel', {
  1: work('lightOffMetaTask', { icon: 'interaction', actionId: 'partyLightEnable' }, gift('energy-bar-1')),
  2: furnish(
    'hangDiscoBallMetaTask',
    { icon: 'interaction', kind: 'discoBall' },
    gift('ruby-3'),
    gift('card-set-1'),
  ),
  3: furnish('barMetaTask', { icon: 'decor', kind: 'bar' }, gift('money-case-1'), gift('card-set-1')),
  4: furnish(
    'chairsChooseMetaTask',
    { icon: 'decor', kind: 'barArmchair' },
    gift('garden-web-box'),
    gift('design-web-box'),
  ),
  5: furnish(
    'cocktailsMakeMetaTask',
    { icon: 'interaction', kind: 'cocktails' },
    gift('choice-item-box-1'),
    gift('card-set-1'),
  ),
  6: furnish(
    'cakesOrderMetaTask',
    { icon: 'interaction', kind: 'cake' },
    gift('booster-alarm-4'),
    gift('card-set-2'),
  ),
  7: work('RudurInviteMetaTask', { icon: 'talk' }, gift('energy-bar-1'), gift('cleaning-web-box')),
  8: furnish(
    // The text key really has this Cyrillic letter.
    'decorate\u0421eilingMetaTask',
    { icon: 'interaction', kind: 'decoration' },
    gift('improved-choice-item-box-1'),
    gift('card-set-2'),
  ),
  9: furnish(
    'garlandsHangMetaTask',
    { icon: 'interaction', kind: 'garlands' },
    gift('money-case-1'),
    gift('booster-scissors-3'),
  ),
  10: furnish(
    'controllerDJMetaTask',
    { icon: 'interaction', kind: 'pultDJ' },
    gift('choice-chest-1'),
    gift('card-set-3'),
  ),
  11: furnish('foodMetaTask', { icon: 'interaction', kind: 'food' }, gift('ruby-4'), gift('cabinet-web-box')),
  12: furnish(
    'balloonsMetaTask',
    { icon: 'interaction', kind: 'balloons' },
    gift('energy-bar-1'),
    gift('magic-choice-chest-1'),
    gift('card-set-3'),
  ),
  13: furnish(
    'wallDecorMetaTask',
    { icon: 'interaction', kind: 'wallLamp' },
    gift('money-case-2'),
    gift('improved-magic-choice-item-box-1'),
    gift('card-set-4'),
  ),
  14: furnish(
    'setTheDanceFloorMetaTask',
    { icon: 'interaction', kind: 'danceFloor' },
    gift('ruby-5'),
    gift('card-set-4'),
  ),
  15: work(
    'haveSomeFunMetaTask',
    { icon: 'interaction', actionId: 'partyFun' },
    gift('chest-1'),
    gift('tools-pack'),
    gift('card-set-5'),
  ),
});
