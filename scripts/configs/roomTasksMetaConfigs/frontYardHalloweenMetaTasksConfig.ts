import { eventTasks, furnish, gift, work } from './taskRows';

export const frontYardHalloweenMetaTasksConfig = eventTasks('halloweenLevel', {
  1: furnish('fenceMetaTask', { icon: 'interaction', kind: 'group6' }, gift('energy-bar-1')),
  2: furnish(
    'windowsDecorMetaTask',
    { icon: 'interaction', kind: 'group5' },
    gift('ruby-2'),
    gift('card-set-1'),
  ),
  3: furnish(
    'fauxTreeMetaTask',
    { icon: 'interaction', kind: 'group1' },
    gift('booster-alarm-3'),
    gift('energy-bar-1'),
  ),
  4: furnish(
    'treeDecorMetaTask',
    { icon: 'interaction', kind: 'group2' },
    gift('booster-scissors-3'),
    gift('garden-web-box'),
    gift('card-set-1'),
  ),
  5: furnish(
    'signBoardMetaTask',
    { icon: 'interaction', kind: 'group7' },
    gift('ruby-3'),
    gift('booster-mirror-3'),
  ),
  6: furnish(
    'fauxTreeMetaTask',
    { icon: 'interaction', kind: 'group3' },
    gift('designer-pack'),
    gift('card-set-1'),
  ),
  7: furnish(
    'treeDecorMetaTask',
    { icon: 'interaction', kind: 'group4' },
    gift('energy-bar-1'),
    gift('money-case-1'),
  ),
  8: furnish(
    'decorChooseMetaTask',
    { icon: 'interaction', kind: 'group8' },
    gift('ruby-4'),
    gift('card-set-3'),
  ),
  9: furnish(
    'garageDoorDecorMetaTask',
    { icon: 'interaction', kind: 'group9' },
    gift('money-case-1'),
    gift('choice-chest-1'),
    gift('card-set-3'),
  ),
  10: furnish(
    'garlandMetaTask',
    { icon: 'interaction', kind: 'group10' },
    gift('tools-pack'),
    gift('energy-bar-2'),
    gift('card-set-4'),
  ),
  11: work(
    'haveSomeFunMetaTask',
    { icon: 'interaction' },
    gift('magic-choice-chest-1'),
    gift('money-case-2'),
    gift('card-set-5'),
  ),
});
