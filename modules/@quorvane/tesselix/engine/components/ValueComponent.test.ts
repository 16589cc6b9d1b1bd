import { expect, test } from 'vitest';
import { ValueComponent } from './ValueComponent';

test('a value stays within its bounds, and the sum of its modifiers is rounded', () => {
  // The value that it begins with raises the maximum.
  const component = new ValueComponent({ value: 5, max: 3 });
  const stored = [9, -2, 1].map((value) => {
    component.setValue(value);
    return component.getValue();
  });
  expect(stored).toEqual([5, 0, 1]);
  component.modifiers.push({ getValue: () => 0.3 }, { getValue: () => 0.3 });
  expect([component.getValue(), component.getNormalizeValue()]).toEqual([2, 0.4]);
  expect(new ValueComponent().getNormalizeValue()).toBe(0);
});
