import { eventTasks, gift, work } from './taskRows';

export const makeoverRudurRoom3MetaTasksConfig = eventTasks('makeoverRudur3Level', {
  1: work('waitMetaTask', { icon: 'interaction' }, gift('energy-bar-1')),
  2: work('placeTableMetaTask', { icon: 'decor' }, gift('energy-3'), gift('ruby-2')),
  3: work('putChairsMetaTask', { icon: 'decor' }, gift('money-case-1'), gift('card-set-1')),
  4: work('coverTableclothMetaTask', { icon: 'interaction' }, gift('choice-item-box-1')),
  5: work('garlandsHangMetaTask', { icon: 'interaction' }, gift('ruby-4'), gift('card-set-3')),
  6: work('putFlowersMetaTask', { icon: 'interaction' }, gift('magic-choice-item-box-1')),
  7: work('hangCandlesMetaTask', { icon: 'interaction' }, gift('designer-pack')),
  8: work('placeDishesMetaTask', { icon: 'interaction' }, gift('improved-magic-choice-item-box-1')),
  9: work(
    'placeDrinksMetaTask',
    { icon: 'interaction' },
    gift('ruby-5'),
    gift('booster-alarm-5'),
    gift('card-set-5'),
  ),
  10: work(
    'takeRewardMetaTask',
    { icon: 'interaction' },
    gift('chest-1'),
    gift('magic-chest-1'),
    gift('closed-makeover-casket-1'),
  ),
});
