import { make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { CompanyComponent } from './CompanyComponent';
import { CardRowsLayout } from './ShelvesComponent';

test('a character stands beside a single card, and disappears when there are two', () => {
  const stage = createStage();
  const somebody = node({ active: false });
  const card = () => node({ width: 100 });
  const cards = node({ components: [make(CardRowsLayout, { height: 10 })] });
  const group = node({ components: [make(CompanyComponent, { _companion: [somebody] })], children: [cards] });
  stage.canvas.addChild(group);
  const isThere = () => {
    stage.advance(0.05);
    group.width = cards.width;
    return somebody.active;
  };
  expect(isThere()).toBe(false);
  cards.addChild(card());
  expect([isThere(), somebody.active]).toEqual([true, true]);
  cards.addChild(card());
  isThere();
  expect(somebody.active).toBe(false);
});
