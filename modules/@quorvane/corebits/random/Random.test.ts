import { expect, test } from 'vitest';
import { Random } from './Random';

test('seeded numbers are the same as those of the seedrandom library', () => {
  const random = new Random('hello.');
  expect([random.getNumber(), random.getNumber()]).toEqual([0.9282578795792454, 0.3752569768646784]);
});

test('the same seed gives the same results, and another seed different ones', () => {
  const deal = (seed: string) => {
    const random = new Random(seed);
    return [random.shuffle([1, 2, 3, 4, 5, 6]), random.uid(), random.sample('abcdefgh'), random.uuid()];
  };
  expect(deal('bca7')).toEqual(deal('bca7'));
  expect(deal('bca7')).not.toEqual(deal('bca8'));
});

test('random numbers keep to their bounds and precision, and a uuid to its format', () => {
  const random = new Random('bounds');
  const draws = Array.from({ length: 300 }, () => random.getInteger(2, 5));
  expect(new Set(draws)).toEqual(new Set([2, 3, 4]));
  expect(random.getInteger(3, 3)).toBe(3);
  for (const precision of [1, 10]) {
    const value = random.getFloat(0, 1, precision) * 10 * precision;
    expect(value).toBeCloseTo(Math.round(value), 9);
  }
  expect(random.uuid()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
});

// JavaScript lists keys that are whole numbers before all others.
test('a weighted choice goes through the names as JavaScript lists them, and never picks weight 0', () => {
  const draw = (weights: Record<string, number>, n: number) => {
    const random = new Random();
    Object.assign(random, { next: () => n });
    return random.getProbability(weights);
  };
  const weights = { b: 1, 2: 1, none: 0, a: 2 };
  expect([0, 0.3, 0.5, 0.99].map((n) => draw(weights, n))).toEqual(['2', 'b', 'a', 'a']);
  expect(draw({}, 0.5)).toBe('');
  expect(draw({ none: 0 }, 0.5)).toBe('');
});

test('every shuffle order is equally likely', () => {
  const random = new Random('fair');
  const counts = new Map<string, number>();
  for (let i = 0; i < 6000; i++) {
    const order = random.shuffle(['a', 'b', 'c']).join('');
    counts.set(order, (counts.get(order) ?? 0) + 1);
  }
  expect(counts.size).toBe(6);
  for (const count of counts.values()) expect(Math.abs(count - 1000)).toBeLessThan(150);
});
