import { expect, test } from 'vitest';
import { LAYER_DEFAULT, LAYER_FLOOR } from '../../entities/Entity';
import { SimpleGoal } from '../../goals/Goal';
import { RetrieverFactory } from '../../retrievers/RetrieverFactory';
import { boardFrom } from '../../testing';
import { CombinationSystem } from '../combination-system/CombinationSystem';
import { GoalComponent } from '../goal-system/GoalComponent';
import { Input } from '../input-system/Input';
import { type ExplodeOptions, ExplodeSystem } from './ExplodeSystem';
import { AffectNeighborStrategy } from './ExplosionRule';

type Place = [row: number, col: number];

interface Play {
  /** Components by entity type. "rug" lies on the floor; types in capitals are removed when they explode. */
  entities: Record<string, Record<string, object>>;
  explode?: Place[];
  combine?: Place[];
  /** Types that the game's rules ignore. */
  ignored?: string[];
  options?: Partial<ExplodeOptions>;
}

/** Runs one pass. `hits` lists what was hit, in order and with ignored entities; "!" stands for a blast. */
const play = (text: string, { entities, explode = [], combine = [], ignored = [], options }: Play) => {
  const hits: string[] = [];
  const board = boardFrom(text, {
    entities: Object.fromEntries(
      Object.entries(entities).map(([type, components]) => [
        type,
        { components, layer: type === 'rug' ? LAYER_FLOOR : LAYER_DEFAULT },
      ]),
    ),
  });
  const chunk = combine.map((place) => ({ cell: board.cell(...place), entity: board.at(...place) }));
  const system = new ExplodeSystem(board.world, {
    retrieverFactory: new RetrieverFactory(),
    handlers: [
      {
        process: (_cell, { type }, kind) => {
          hits.push(kind === 'blast' ? `${type}!` : type);
          return !ignored.includes(type);
        },
      },
    ],
    testers: [{ process: (_cell, { type }) => type === type.toUpperCase() }],
    ...options,
  });
  for (const place of explode)
    board.world.pushState(ExplodeSystem.DO_STATE_KEY, { cell: board.cell(...place) });
  if (chunk.length > 0) {
    const combinations = [{ type: 'line', chunk, comboIndex: 1 }];
    board.world.setState(CombinationSystem.STATE, { comboIndex: 1, combinations });
  }
  const changed = system.process();
  const [models] = board.world.getState(ExplodeSystem.STATE)?.data ?? [[]];
  return { board, changed, hits: hits.join(' '), models };
};

const blast = (type: string, more: object = {}) => ({ explode: { retriever: { type, ...more } } });
const bomb = { ...blast('neighbor'), explodeOnBlast: {} };
const crate = { explodeOnBlast: {} };

test('bombs set each other off once, and the last one hit is reported first', () => {
  const { board, changed, hits, models } = play('BOMB BOMB crate cup', {
    entities: { BOMB: bomb, crate },
    explode: [[0, 0]],
  });
  const [first, second, box] = [board.at(0, 0), board.at(0, 1), board.at(0, 2)];
  expect([changed, hits]).toEqual([true, 'BOMB BOMB! crate!']);
  expect(models.map(({ entity }) => entity)).toEqual([box, second, first]);
  expect(models.map(({ blastedBy }) => blastedBy)).toEqual([second, first, null]);
  expect(models.map(({ blasted }) => blasted)).toEqual([[], [models[0]], [models[1]]]);
  expect(models.map(({ remove }) => remove)).toEqual([false, true, true]);
});

test.each<[string, string, Play, string]>([
  ['only the top of a cell', 'rug+cup', { entities: { rug: {} }, explode: [[0, 0]] }, 'cup'],
  [
    'what lies below, when the game does nothing to the top',
    'rug+cup',
    { entities: { rug: {} }, explode: [[0, 0]], ignored: ['cup'] },
    'cup rug',
  ],
  // Blasts reach the cells of combinations, but skip cells that were requested to explode.
  [
    'nothing below an entity that a blast has already reached',
    'bomb rug+crate',
    {
      entities: { rug: {}, bomb: { ...blast('all') }, crate },
      combine: [
        [0, 0],
        [0, 1],
      ],
    },
    'bomb crate!',
  ],
  [
    'each once, and not by a blast if it was requested to explode',
    'bomb crate',
    {
      entities: { bomb, crate },
      explode: [
        [0, 0],
        [0, 1],
      ],
    },
    'bomb crate',
  ],
  [
    'only the bomb, if it has no area to blast',
    'bomb crate',
    { entities: { bomb: { explode: {} }, crate }, explode: [[0, 0]] },
    'bomb',
  ],
  [
    'all in the area except those with a spared component',
    'crate bomb locked',
    {
      entities: {
        bomb: blast('all', { disallowComponents: ['lock'] }),
        crate,
        locked: { ...crate, lock: {} },
      },
      explode: [[0, 1]],
    },
    'bomb crate!',
  ],
  [
    'those in the area with a wanted component, and what lies below the others',
    'rug+crate bomb locked',
    {
      entities: {
        rug: crate,
        bomb: blast('all', { allowComponents: ['lock'] }),
        crate,
        locked: { ...crate, lock: {} },
      },
      explode: [[0, 1]],
    },
    'bomb rug! locked!',
  ],
  [
    'those in a blast that counts as a combination, without being marked as blasted',
    'bomb crate',
    { entities: { bomb: { ...bomb, explodeBlastAsCombination: {} }, crate }, explode: [[0, 0]] },
    'bomb crate',
  ],
  [
    'what lies on the chosen layer under a removed entity, if that has an explode component',
    'rug+BOMB rug+CUP rug+bomb',
    {
      entities: {
        rug: {},
        BOMB: { explode: {}, explodeLayerOnRemove: { layers: [LAYER_FLOOR] } },
        bomb: { explode: {}, explodeLayerOnRemove: { layers: [LAYER_FLOOR] } },
        CUP: { explodeLayerOnRemove: { layers: [LAYER_FLOOR] } },
      },
      explode: [
        [0, 0],
        [0, 1],
        [0, 2],
      ],
    },
    'BOMB rug CUP bomb',
  ],
  [
    'what lies on the chosen layer under an exploding entity, even if the game ignores that entity',
    'bomb rug+cup',
    {
      entities: { rug: {}, bomb, cup: { ...crate, explodeLayerOnExplode: { layers: [LAYER_FLOOR] } } },
      explode: [[0, 0]],
      ignored: ['cup'],
    },
    'bomb cup! rug',
  ],
])('which entities explode: %s', (_name, text, options, expected) => {
  expect(play(text, options).hits).toBe(expected);
});

/**
 * `onBlast` is set off when a neighbour is hit by a blast, `onExplode` when it explodes in any other way, and
 * `onCombine` when it is part of a combination.
 */
const neighbors = {
  onBlast: { explode: {}, explodeOnBlastNeighbor: {} },
  onExplode: { explode: {}, explodeOnExplodeNeighbor: {} },
  onCombine: { explode: {}, explodeOnCombinationNeighbor: {} },
};

// The numbers: how many neighbours that don't explode are in `combinationNeighbors` and in `blastNeighbors`.
test.each<[string, Play, string, number, number]>([
  ['explodes', { entities: {}, explode: [[1, 1]] }, 'core onExplode', 0, 0],
  ['combines', { entities: {}, combine: [[1, 1]] }, 'core onCombine onExplode', 2, 0],
  ['is blasted', { entities: { bomb: blast('all') }, explode: [[0, 0]] }, 'bomb core! onBlast', 0, 3],
])(
  'which neighbours explode when an entity %s',
  (_name, { entities, ...rest }, expected, combined, blasted) => {
    const core = { explode: {}, explodeOnBlast: {}, explodeAffectNeighbors: {} };
    const { models, hits } = play('bomb onBlast . / onCombine core onExplode / . cup .', {
      entities: { ...neighbors, core, ...entities },
      ...rest,
    });
    expect(hits).toBe(expected);
    const model = models.find(({ entity }) => entity?.type === 'core');
    expect(model?.affected.map(({ affectedBy }) => affectedBy)).toEqual(
      model?.affected.map(() => model.entity),
    );
    expect([model?.combinationNeighbors.length, model?.blastNeighbors.length]).toEqual([combined, blasted]);
  },
);

test('a neighbour only explodes if one of its strategies agrees, which unknown ones never do', () => {
  class Never extends AffectNeighborStrategy {
    override compare() {
      return false;
    }
  }
  const neighbor = (...strategies: string[]) => ({
    explode: {},
    explodeOnExplodeNeighbor: { strategies: Object.fromEntries(strategies.map((name) => [name, {}])) },
  });
  const { hits } = play('a core b / . c .', {
    entities: {
      core: { explode: {}, explodeAffectNeighbors: {} },
      a: neighbor('never'),
      b: neighbor('unknown'),
      c: neighbor('never', 'default'),
    },
    explode: [[0, 1]],
    options: { affectNeighborStrategies: { never: new Never() } },
  });
  expect(hits).toBe('core c');
});

test.each([
  ['in each of its cells', {}, 'bomb wide! wide!'],
  ['once', { explodeOneCell: {} }, 'bomb wide!'],
])('a wide entity explodes %s', (_name, components, expected) => {
  const { hits } = play('bomb wide .', {
    entities: { bomb: blast('all'), wide: { ...crate, size: { cols: 2 }, ...components } },
    explode: [[0, 0]],
  });
  expect(hits).toBe(expected);
});

test('an entity that lies in its own blast with another of its cells is its own blaster', () => {
  const { board, models } = play('wide .', {
    entities: { wide: { ...blast('all'), size: { cols: 2 } } },
    explode: [[0, 0]],
  });
  expect(models.map(({ blastedBy }) => blastedBy)).toEqual([board.at(0, 0)]);
});

test('without handlers and testers nothing explodes', () => {
  const { changed, models } = play('bomb crate', {
    entities: { bomb, crate },
    explode: [[0, 0]],
    options: { handlers: [], testers: [] },
  });
  expect([changed, models]).toEqual([false, []]);
});

test('the model of an explosion has its input, its combination and whether its goal is still open', () => {
  const board = boardFrom('cup cup cup');
  // One that is still open, one that is reached, and none. Without a goal, `isGoalTarget` is true, too.
  const goals = [new SimpleGoal('cup', 1), new SimpleGoal('cup', 1, 1), null];
  const input = new Input({ type: 'tap' });
  const cells = board.grid.cells[0];
  cells.forEach((cell, col) => {
    const goal = goals[col];
    if (goal) board.at(0, col).addComponent(GoalComponent.KEY, new GoalComponent({ goal }));
    if (col > 0) board.world.pushState(ExplodeSystem.DO_STATE_KEY, { cell, input });
  });
  const chunk = [{ cell: cells[0], entity: board.at(0, 0) }];
  const combinations = [{ type: 'line', chunk, comboIndex: 1 }];
  board.world.setState(CombinationSystem.STATE, { comboIndex: 1, combinations });
  const retrieverFactory = new RetrieverFactory();
  new ExplodeSystem(board.world, { retrieverFactory, testers: [{ process: () => true }] }).process();
  const [models] = board.world.getState(ExplodeSystem.STATE)?.data ?? [[]];
  // The last two cups were requested, so they come before the first one, which is in a combination.
  expect(models.map(({ isGoalTarget }) => isGoalTarget)).toEqual([false, true, true]);
  expect(models.map((model) => model.input)).toEqual([input, input, null]);
  expect(models.map(({ combination }) => combination)).toEqual([null, null, chunk]);
});
