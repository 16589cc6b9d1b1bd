import { eventTasks, furnish, gift, work } from './taskRows';

// In the action ids, `makeover2` is Rudur's makeover, not the second room of the other one.
export const makeoverRudurRoom1MetaTasksConfig = eventTasks('makeoverRudur1Level', {
  1: work(
    'removeCurlersMetaTask',
    { icon: 'interaction', actionId: 'makeover2RemoveCurles' },
    gift('energy-bar-1'),
  ),
  2: work('removeGlassesMetaTask', { icon: 'interaction' }, gift('money-case-1')),
  3: work(
    'takeShowerMetaTask',
    { icon: 'interaction', actionId: 'makeover2TakeShower' },
    gift('energy-4'),
    gift('ruby-2'),
  ),
  4: work(
    'applyFacialMaskMetaTask',
    { icon: 'interaction', actionId: 'makeover2ApplyMask' },
    gift('booster-alarm-4'),
    gift('card-set-2'),
  ),
  5: work(
    'washOffFacialMaskMetaTask',
    { icon: 'interaction', actionId: 'makeover2WashOffMask' },
    gift('money-case-2'),
    gift('ruby-3'),
  ),
  6: furnish(
    'chooseUnderwearMetaTask',
    { icon: 'interaction', kind: 'group9' },
    gift('designer-pack'),
    gift('card-set-3'),
  ),
  7: furnish('putOnMakeupMetaTask', { icon: 'interaction', kind: 'makeup' }, gift('choice-item-box-1')),
  8: furnish(
    'chooseHairstyleMetaTask',
    { icon: 'interaction', kind: 'group4' },
    gift('ruby-3'),
    gift('energy-bar-1'),
  ),
  9: furnish(
    'chooseGlassesMetaTask',
    { icon: 'interaction', kind: 'group3' },
    gift('improved-choice-item-box-1'),
    gift('money-case-1'),
  ),
  10: work(
    'applyPerfumeMetaTask',
    {
      icon: 'interaction',
      // Plays the same scene as `makeover2ApplyPerfume`.
      actionId: 'makeover1ApplyPerfume',
    },
    gift('ruby-4'),
    gift('card-set-4'),
  ),
  11: work('orderStuffMetaTask', { icon: 'interaction' }, gift('booster-alarm-5'), gift('chest-1')),
});
