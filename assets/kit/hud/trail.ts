import { make, node, ParticleSystem, Prefab, vec2 } from '@quorvane/stage';
import { frameOf } from '../pictures';

/** Stars that a flying reward leaves behind. */
export const trail = (): Prefab => {
  // Looked up now, while the pictures are known to be loaded.
  const spriteFrame = frameOf('particles/star');
  return new Prefab(() => {
    const stars = make(ParticleSystem, {
      spriteFrame,
      blend: 'additive' as const,
      emissionRate: 40,
      playOnLoad: false,
      lifetime: 0.5,
      lifetimeSpread: 0.2,
      areaSpread: vec2(24, 24),
      directionSpread: 180,
      speed: 40,
      startSize: 40,
      endSize: 8,
      sizeSpread: 12,
      spin: 120,
    });
    return node({ name: 'stars', components: [stars] });
  });
};
