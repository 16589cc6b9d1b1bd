import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { PlaySoundOnDestroyComponent } from '#scripts/merge-game/presentation/toolkit/sounds';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { ResourceIconNode } from '#scripts/meta/components/ResourceIconNode';

const SIZE = 88;

const ICONS: readonly [name: string, resource: ResourceName][] = [
  ['snowflake-animation-icon', 'snowflake'],
  ['money-animation-icon', 'money'],
  ['exp-animation-icon', 'experiencePoint'],
  ['event-energy-animation-icon', 'eventEnergy'],
  ['energy-animation-icon', 'energy'],
  ['cup-animation-icon', 'cup'],
  ['crystal-animation-icon', 'crystal'],
  ['merge-item', 'mergeItem'],
  ['darts-icon', 'preciseThrowDarts'],
];

/** One of the icons that spill out of an item that pays or is sold, and fly to where they are counted. */
export default definePrefab(() => {
  const looks = ICONS.map(([name, resource]) => {
    // Each merge item has a picture of its own, which is set together with the reward.
    const sprite = resource === 'mergeItem' ? make(Sprite) : picture(`resources/${resource}`);
    const icon = node({ name, width: SIZE, height: SIZE, active: false, components: [sprite] });
    return new ResourceIconNode({ resource: resourcesEnum[resource], node: icon });
  });
  return node({
    name: 'collectableItems',
    width: SIZE,
    height: SIZE,
    group: 'topCamera',
    components: [
      make(ResourceIconComponent, { _resourceIconNodes: looks }),
      make(PlaySoundOnDestroyComponent),
    ],
    children: looks.map((look) => look.node!),
  });
});
