import { eventTasks, furnish, gift, work } from './taskRows';

export const makeoverRoom2MetaTasksConfig = eventTasks('makeover2Level', {
  1: furnish(
    'chooseBottomClothingMetaTask',
    { icon: 'interaction', kind: 'group2' },
    gift('energy-3'),
    gift('ruby-1'),
  ),
  2: furnish(
    'chooseTopClothingMetaTask',
    { icon: 'interaction', kind: 'group6' },
    gift('design-web-box'),
    gift('ruby-3'),
  ),
  3: furnish(
    'chooseNeckAccessoryMetaTask',
    { icon: 'interaction', kind: 'group4' },
    gift('choice-item-box-1'),
    gift('booster-scissors-4'),
    gift('card-set-2'),
  ),
  4: furnish(
    'chooseBraceletsMetaTask',
    { icon: 'interaction', kind: 'group3' },
    gift('ruby-3'),
    gift('plant-box-5'),
  ),
  5: furnish(
    'chooseShoesMetaTask',
    { icon: 'interaction', kind: 'group5' },
    gift('shop-crane-4'),
    gift('improved-choice-item-box-1'),
  ),
  6: furnish(
    'chooseHandbagMetaTask',
    { icon: 'interaction', kind: 'group1' },
    gift('ruby-5'),
    gift('card-set-4'),
  ),
  7: work('callTaxiMetaTask', { icon: 'interaction' }, gift('magic-chest-1'), gift('tools-pack')),
});
