import { eventTasks, furnish, gift, work } from './taskRows';

export const makeoverRudurRoom2MetaTasksConfig = eventTasks('makeoverRudur2Level', {
  1: furnish('chooseTightsMetaTask', { icon: 'interaction', kind: 'group24' }, gift('energy-bar-1')),
  2: furnish(
    'chooseBottomClothingMetaTask',
    { icon: 'interaction', kind: 'group19' },
    gift('energy-3'),
    gift('ruby-2'),
  ),
  3: furnish('chooseTopClothingMetaTask', { icon: 'interaction', kind: 'group25' }, gift('money-case-1')),
  4: furnish(
    'chooseNeckAccessoryMetaTask',
    { icon: 'interaction', kind: 'group22' },
    gift('choice-item-box-1'),
    gift('card-set-3'),
  ),
  5: furnish(
    'chooseEarringsMetaTasks',
    { icon: 'interaction', kind: 'group21' },
    gift('improved-choice-item-box-1'),
  ),
  6: furnish(
    'chooseBraceletsMetaTask',
    { icon: 'interaction', kind: 'group20' },
    gift('ruby-3'),
    gift('booster-scissors-5'),
  ),
  7: furnish('chooseShoesMetaTask', { icon: 'interaction', kind: 'group23' }, gift('tools-pack')),
  8: furnish(
    'chooseHandbagMetaTask',
    { icon: 'interaction', kind: 'group18' },
    gift('ruby-5'),
    gift('card-set-4'),
  ),
  9: work('callTaxiMetaTask', { icon: 'interaction' }, gift('booster-mirror-5'), gift('magic-chest-1')),
});
