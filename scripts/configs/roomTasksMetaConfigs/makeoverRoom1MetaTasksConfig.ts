import { eventTasks, furnish, gift, work } from './taskRows';

export const makeoverRoom1MetaTasksConfig = eventTasks('makeover1Level', {
  1: work(
    'takeShowerMetaTask',
    { icon: 'interaction', actionId: 'makeover1TakeShower' },
    gift('energy-3'),
    gift('ruby-1'),
  ),
  2: work(
    'applyFacialMaskMetaTask',
    { icon: 'interaction', actionId: 'makeover1ApplyMask' },
    gift('booster-alarm-3'),
    gift('ruby-1'),
  ),
  3: work(
    'washOffFacialMaskMetaTask',
    { icon: 'interaction', actionId: 'makeover1WashOffMask' },
    gift('improved-choice-item-box-1'),
  ),
  4: furnish(
    'chooseUnderwearMetaTask',
    { icon: 'interaction', kind: 'underwear' },
    gift('money-case-1'),
    gift('card-set-3'),
  ),
  5: furnish(
    'putOnMakeupMetaTask',
    { icon: 'interaction', kind: 'makeup' },
    gift('ruby-2'),
    gift('improved-choice-item-box-1'),
  ),
  6: furnish(
    'chooseHairstyleMetaTask',
    { icon: 'interaction', kind: 'hairstyle' },
    gift('ruby-3'),
    gift('energy-bar-1'),
  ),
  7: furnish(
    'chooseEarringsMetaTasks',
    { icon: 'interaction', kind: 'earrings' },
    gift('choice-item-box-1'),
    gift('money-case-1'),
  ),
  8: work(
    'applyPerfumeMetaTask',
    { icon: 'interaction', actionId: 'makeover1ApplyPerfume' },
    gift('ruby-5'),
    gift('card-set-4'),
  ),
  9: work('orderStuffMetaTask', { icon: 'interaction' }, gift('chest-1'), gift('designer-pack')),
});
