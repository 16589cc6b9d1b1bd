import { eventTasks, gift, work } from './taskRows';

export const makeoverRoom3MetaTasksConfig = eventTasks('makeover3Level', {
  1: work('waitForFoodMetaTask', { icon: 'interaction' }, gift('energy-3'), gift('ruby-1')),
  2: work(
    'waitForDrinksMetaTask',
    { icon: 'interaction' },
    gift('improved-magic-choice-item-box-1'),
    gift('booster-scissors-4'),
  ),
  3: work('lightCandlesMetaTask', { icon: 'interaction' }, gift('garden-web-box'), gift('money-6')),
  4: work(
    'putFlowersMetaTask',
    { icon: 'interaction' },
    gift('booster-scissors-3'),
    gift('ruby-3'),
    gift('card-set-3'),
  ),
  5: work(
    'hangGarlandMetaTask',
    { icon: 'interaction' },
    gift('cabinet-sewing-4'),
    gift('improved-magic-choice-item-box-1'),
  ),
  6: work(
    'takeRewardMetaTask',
    { icon: 'interaction' },
    gift('ruby-5'),
    gift('booster-alarm-5'),
    gift('card-set-5'),
  ),
  7: work(
    'openGiftMetaTask',
    { icon: 'interaction' },
    gift('chest-1'),
    gift('magic-chest-1'),
    gift('closed-makeover-casket-1'),
  ),
});
