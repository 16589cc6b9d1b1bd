import { SceneHolder } from '@quorvane/playrig';
import { definePrefab, getAsset, make, node, Prefab } from '@quorvane/stage';
import { frameOf, picture } from '#assets/kit/pictures';
import { TargetComponent } from '#scripts/meta/components/TargetComponent';
import { MilestoneViewComponent } from '#scripts/precise-throw/display/MilestoneViewComponent';

const SIZE = 68;

/** The reward for a level, beside the progress bar. */
export default definePrefab(() => {
  const sprite = picture('precise-throw/gift-unavailable');
  const box = node({ name: 'box', width: SIZE, height: SIZE, components: [sprite] });
  const rewards = node({ name: 'rewards', x: 88, scale: 1.25 });
  const tick = node({
    name: 'tick',
    x: 22,
    y: -16,
    scale: 0,
    children: [node({ name: 'sign', scale: 0.8, components: [picture('marks/ready')] })],
  });
  const view = make(MilestoneViewComponent, {
    _available: frameOf('precise-throw/gift-available'),
    _rewarded: frameOf('precise-throw/gift-taken'),
    _unavailable: frameOf('precise-throw/gift-unavailable'),
    _availableLast: frameOf('precise-throw/gift-availableLast'),
    _unavailableLast: frameOf('precise-throw/gift-unavailableLast'),
    _mileStoneSprite: sprite,
    _rewardsNode: rewards,
    _completeTick: tick,
    _rewardPrefab: getAsset(Prefab, 'resources/precise-throw/reward'),
  });
  const root = node({ name: 'gift', width: SIZE, height: SIZE, children: [box, rewards, tick] });
  const _holders = [
    new SceneHolder('preciseThrow.gift', root),
    new SceneHolder('preciseThrow.giftReward', rewards),
  ];
  return root.attach(view).attach(make(TargetComponent, { _holders }));
});
