import { bundles, globals } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { coveredPortrait, enterYard, openPortrait } from '../../meta/items/testRoom';
import { ownScenes } from './ownScenes';
import type { StoryStage } from './StoryTask';

test('the sheikh’s portrait stands in the room once, first covered and then open', async () => {
  const { stage, manager } = await enterYard();
  const player = Object.assign(manager, { itemsManager: manager }) as unknown as StoryStage;
  const standing = () => Object.values(manager.placedItems).map(({ itemConfigId }) => itemConfigId);
  // The dialogs, which aren't part of this test, would begin after 1.5 seconds.
  const play = async (scene: 'startTakeRewardDialog' | 'startSeeRewardDialog') => {
    void ownScenes[scene]({}, player);
    await stage.play(0.4);
  };
  await play('startTakeRewardDialog');
  // As if the game had been closed during the dialog.
  await play('startTakeRewardDialog');
  expect(standing()).toEqual([coveredPortrait]);
  await play('startSeeRewardDialog');
  expect(standing()).toEqual([openPortrait]);
  const { items = {} } = globals.currentRoom!;
  const seen = Object.values(items).filter(({ inStorage }) => !inStorage);
  expect(seen).toMatchObject([{ configId: openPortrait, applied: true }]);
  stage.destroy();
  bundles.setSource(null);
  delete globals.currentRoom;
});
