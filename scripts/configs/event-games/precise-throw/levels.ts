import { pay, payItem } from '../../general/rewardRecord';

type ToyKind = 'snake' | 'goose' | 'rabbit' | 'turtle' | 'giraffe';

export interface ThrowLevel {
  /** How many of each toy are hidden at random. */
  entities: Readonly<Partial<Record<ToyKind, number>>>;
  size: { rows: number; cols: number };
  /** Additional toys that always lie in the same place. */
  presets?: readonly { row: number; col: number; entity: { type: string } }[];
}

const level = (
  side: number,
  entities: ThrowLevel['entities'],
  presets?: ThrowLevel['presets'],
): ThrowLevel => ({ entities, size: { rows: side, cols: side }, ...(presets && { presets }) });

export const throwLevels: readonly ThrowLevel[] = [
  // The lesson pops the two balloons over the goose in the corner.
  level(3, { rabbit: 2, goose: 1 }, [{ row: 0, col: 0, entity: { type: 'goose' } }]),
  level(4, { rabbit: 3, goose: 2, snake: 1 }),
  level(4, { rabbit: 2, snake: 2, turtle: 1 }),
  level(5, { goose: 2, snake: 2, turtle: 2 }),
  level(5, { rabbit: 5, snake: 3, giraffe: 1 }),
  level(6, { goose: 4, turtle: 2, giraffe: 2 }),
  level(6, { rabbit: 6, snake: 4, turtle: 3 }),
  level(6, { goose: 5, turtle: 4, giraffe: 1 }),
  level(7, { rabbit: 6, snake: 5, giraffe: 3 }),
  level(7, { goose: 6, snake: 4, turtle: 5 }),
];

/** What each level pays. */
export const throwRewards = [
  [pay('energy', 30)],
  [payItem('choice-item-box-1'), payItem('card-set-1')],
  [payItem('money-case-1'), payItem('design-web-box'), payItem('card-set-1')],
  [payItem('booster-alarm-3'), payItem('ruby-3'), payItem('card-set-2')],
  [payItem('plant-box-5'), payItem('card-set-2')],
  [payItem('energy-bar-1'), payItem('magic-choice-item-box-1')],
  [payItem('money-case-2'), payItem('card-set-3')],
  [pay('energy', 100), payItem('card-set-3')],
  [payItem('designer-pack'), payItem('booster-scissors-3'), payItem('card-set-4')],
  [payItem('card-set-5'), payItem('magic-choice-chest-1'), payItem('improved-choice-item-box-1')],
];
