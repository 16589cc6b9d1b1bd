import {
  cloneNode,
  definePrefab,
  getAsset,
  make,
  type Node,
  node,
  ParticleSystem,
  Prefab,
  Skeleton,
  SkeletonData,
  vec2,
} from '@quorvane/stage';
import { frameOf, picture } from '#assets/kit/pictures';
import { officeFloorSpawn } from '#scripts/legacy/components/particles/officeFloorSpawn';
import { particlePlayer } from '#scripts/legacy/components/particles/particlePlayer';
import { trailParticle } from '#scripts/legacy/components/particles/trailParticle';
import { charactersHighFive } from '#scripts/legacy/components/prefab-particles/charactersHighFive';
import { furnitureSpawn } from '#scripts/legacy/components/prefab-particles/furnitureSpawn';
import { soundManager } from '#scripts/legacy/components/sound/soundManager';

/** Sounds and effects for every scene, on the node that outlives the scenes. */
export default definePrefab(() => {
  const skeletonData = getAsset(SkeletonData, 'resources/ui/skeletons/furnitureAnim');
  const puff = (effect: furnitureSpawn): Prefab =>
    template(node({ components: [make(Skeleton, { skeletonData }), effect] }));
  const effects = make(particlePlayer, {
    furnitureSpawn: puff(make(furnitureSpawn)),
    officeFloorSpawn: puff(make(officeFloorSpawn)),
    endTrail: template(trail()),
    charactersHighFive: template(highFive()),
  });
  return node({ name: 'soundAndEffects', components: [make(soundManager), effects] });
});

/** The original is built at once, so that its pictures are loaded with everything else. */
const template = (original: Node): Prefab => new Prefab(() => cloneNode(original));

/** What flies to where it is counted: a star with a tail of small ones, or else coins. */
function trail(): Node {
  const star = node({
    name: 'star',
    children: [node({ name: 'sprite', width: 130, height: 130, components: [picture('icons/star')] })],
  });
  const tail = make(ParticleSystem, {
    spriteFrame: frameOf('particles/star'),
    blend: 'additive',
    emissionRate: 45,
    lifetime: 0.5,
    lifetimeSpread: 0.2,
    areaSpread: vec2(30, 30),
    directionSpread: 180,
    speed: 40,
    startSize: 46,
    endSize: 10,
    sizeSpread: 14,
    spin: 120,
  });
  const flight = make(trailParticle, {
    roomBeautyStar: star,
    starsParticleSystem: template(node({ name: 'stars', components: [tail] })),
  });
  return node({ width: 90, height: 90, components: [picture('resources/coin'), flight], children: [star] });
}

const figure = (name: string) =>
  make(Skeleton, { skeletonData: getAsset(SkeletonData, `people/${name}/figure`) });

/** The two designers give each other a high five. */
function highFive(): Node {
  const [doravi, robin] = [figure('Doravi'), figure('Rirov')];
  return node({
    components: [make(charactersHighFive, { doravi, robin })],
    children: [
      node({ x: -72, scale: 1.7, components: [doravi] }),
      node({ x: 72, scaleX: -1.7, scaleY: 1.7, components: [robin] }),
    ],
  });
}
