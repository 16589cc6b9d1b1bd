import { LockComponent, UniqueActivationComponent } from '@quorvane/tesselix/engine';
import { expect, test } from 'vitest';
import { play } from '../../configs/play.fixture';
import { openPanels } from '../panels.fixture';
import { describe, titleOf } from './itemTexts';

const TEXTS = { level: 'level {0}', maxCounter: 'max', 'merge-info-booster-scissors': 'up to {0}, {0}' };

// Closed baskets belong to `linesToAlwaysShowLevel`; boxes have no level.
test.each([
  ['design-tool-3', 'design-tool-3\n(level 3)'],
  ['design-tool-15', 'design-tool-15\n(max)'],
  ['closed-easter-basket-1', 'closed-easter-basket-1\n(level 1)'],
  ['box-1', 'box-1'],
])('%s has the title %j', async (type, title) => {
  await openPanels({}, TEXTS);
  expect(titleOf(type)).toBe(title);
});

test('an item without a name shows its type', async () => {
  await openPanels({}, { 'box-1': '' });
  expect(titleOf('box-1')).toBe('box-1');
});

test.each([
  ['box-1', '', 'merge-info-box'],
  ['design-tool-3', '', 'merge-info-base-item'],
  ['design-tool-15', '', 'merge-info-base-item-max'],
  ['design-tool-3', 'web', 'merge-info-web-locked-item'],
  ['design-tool-3', 'bubbleAd', 'merge-info-bubble-locked-item'],
  // Of these items, only the generator has a price for ending its wait.
  ['design-tool-3', 'timer', 'merge-info-time-locked-no-accelerate-item'],
  ['design-box-4', '', 'merge-info-generator-item'],
  ['design-box-4', 'lockByChargeSpend', 'merge-info-lockByChargeSpend-locked-item'],
  ['chest-1', '', 'merge-info-locked-chest'],
  // Only the first placeholder is filled.
  ['booster-scissors-3', '', 'up to 6, {0}'],
  ['booster-alarm-1', '', 'merge-info-booster-alarm'],
])('%s with the lock "%s" is described by "%s"', async (type, lock, text) => {
  await openPanels({}, TEXTS);
  const item = play(type).board.at(0, 0);
  if (lock) item.addComponent('lock', new LockComponent({ type: lock }));
  expect(describe(item)).toBe(text);
});

test('a text about the item’s line takes precedence over one about its lock', async () => {
  await openPanels({}, { 'merge-info-design-tool-description': 'for designers' });
  const item = play('design-tool-3').board.at(0, 0);
  item.addComponent('lock', new LockComponent({ type: 'web' }));
  expect(describe(item)).toBe('for designers');
});

test('the text of a coin tells its worth, the text of a chest that another one is being opened', async () => {
  await openPanels({}, { 'merge-info-resource-item': '{0}: {1}', money: 'coins' });
  expect(describe(play('money-1').board.at(0, 0))).toBe('COINS: 1');
  const chest = play('chest-1').board.at(0, 0);
  chest.getComponent(UniqueActivationComponent.KEY)!.isRestricted = true;
  expect(describe(chest)).toBe('merge-info-unique-locked-chest');
});
