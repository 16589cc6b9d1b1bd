import { make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { CompanyComponent } from './CompanyComponent';
import { CardRowsLayout } from './ShelvesComponent';

test('a character stands beside a single card, but is hidden when there are two cards or none', () => {
  const stage = createStage();
  const character = node({ active: false });
  const card = () => node({ width: 100 });
  const cards = node({ components: [make(CardRowsLayout, { height: 10 })] });
  const group = node({
    components: [make(CompanyComponent, { _companion: [character] })],
    children: [cards],
  });
  stage.canvas.addChild(group);
  const isThere = () => {
    stage.advance(0.05);
    // In the shop, a layout does this.
    group.width = cards.width;
    return character.active;
  };
  expect(isThere()).toBe(false);
  cards.addChild(card());
  expect(isThere()).toBe(true);
  cards.addChild(card());
  expect(isThere()).toBe(false);
});
