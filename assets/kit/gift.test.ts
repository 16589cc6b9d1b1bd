import { afterEach, expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { createTestScene, label } from '#scripts/meta/components/helpers/kit.fixture';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { gift } from './gift';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => kit.close());

test('an amount of energy is a bare number, while items and inventory slots are counted with an x', () => {
  kit = createTestScene({});
  const { energy, inventorySlot, mergeItem } = resourcesEnum;
  const shown = [energy, inventorySlot, mergeItem].map((type) => {
    const look = gift().getComponent(ResourceIconComponent)!;
    const amount = label('amount');
    look._amountLabel = amount;
    look.setReward({ type, amount: 1 });
    return (amount as unknown as { text: string }).text;
  });
  expect(shown).toEqual(['1', 'x1', 'x1']);
});
