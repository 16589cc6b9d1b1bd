import { EventEmitter } from '@quorvane/corebits';
import {
  bundles,
  definePrefab,
  make,
  memorySource,
  node,
  Sprite,
  SpriteFrame,
  Texture,
} from '@quorvane/stage';
import { expect, test } from 'vitest';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import { createTestScene } from '#scripts/meta/components/helpers/kit.fixture';
import { RewardsSetComponent } from '#scripts/meta/components/RewardsSetComponent';
import { championshipCard } from './championshipCard';

const CUPS = ['gold', 'silver', 'bronze'].map((metal) => `medals/cup-${metal}`);
const prize = { getAllItems: () => [] };

test.each([
  ['cup-gold', 1, prize],
  ['cup-bronze', 3, prize],
  ['gift', 4, prize],
  ['podium', 51, null],
  // The place isn't known yet.
  ['podium', null, null],
])('in the championship, the picture is "%s" for place %s', async (expected, place, reward) => {
  const frames = [...CUPS, 'medals/podium', 'icons/gift'].map((path) => [
    `ui/${path}`,
    new SpriteFrame(new Texture(1, 1)),
  ]);
  const rewards = definePrefab(() => node({ components: [make(RewardsSetComponent)] }));
  const resources = { ...Object.fromEntries(frames), 'prefabs/interface/rewards': rewards };
  bundles.setSource(memorySource({ resources }));
  await (await bundles.load('resources')).loadFolder('');
  const game = Object.assign(new EventEmitter(), {
    isActive: true,
    endDate: new Date(),
    isChampionshipEnabled: () => true,
    getCurrentUserInfoResult: () => ({ place, reward, score: 0 }),
  });
  const scene = createTestScene({
    EventGameManager: { getEventByName: () => game },
    languageHelper: { get: () => '{0}' },
    timerHelper,
  });
  const card = championshipCard();
  scene.stage.canvas.addChild(card);
  scene.stage.advance(0.1);
  const pictures = ['podium', 'top', 'gift'].map((name) => card.find(`head/${name}`)!);
  const seen = pictures.filter(({ active }) => active);
  expect(seen.map((one) => one.getComponent(Sprite)?.spriteFrame?.name)).toEqual([expected]);
  bundles.setSource(null);
  scene.close();
});
