import { globalEvents, instantiate } from '@quorvane/stage';
import { expect, test, vi } from 'vitest';
import soundAndEffects from '#assets/resources/prefabs/general/soundAndEffects';
import { charactersHighFive } from '#scripts/legacy/components/prefab-particles/charactersHighFive';
import { openRoom } from '#scripts/legacy/components/room-scene/room.fixture';

test('Doravi and Robin give each other a high five when a room asks for the effect', async () => {
  const game = await openRoom();
  const effects = instantiate(soundAndEffects);
  game.stage.canvas.addChild(effects);
  await game.play();
  const played = vi.fn();
  for (const pair of effects.getComponentsInChildren(charactersHighFive)) pair.node.on('play', played);
  globalEvents.emit('playParticle', { name: 'charactersHighFive', pos: { x: 0, y: -200 } });
  expect(played).toHaveBeenCalledTimes(1);
  game.close();
});
