import { expect, test } from 'vitest';
import { boardFrom } from '../../testing';
import { MergeSystem } from '../merge-system/MergeSystem';
import { SimpleMergeStrategy } from '../merge-system/SimpleMergeStrategy';
import { Tutorial, TutorialStep } from '../tutorial-system/Tutorial';
import { TutorialComponent } from '../tutorial-system/TutorialComponent';
import { SimilarMergeHelpStrategy } from './SimilarMergeHelpStrategy';
import { TutorialInactiveMergeHelpStrategy } from './TutorialInactiveMergeHelpStrategy';

const merge = { entityType: 'more' };

const play = (text: string) => {
  const board = boardFrom(text, {
    entities: {
      cup: { components: { merge, drag: {} } },
      rug: { layer: 3, components: { merge, drag: {} } },
      box: { components: { merge } },
      top: { components: { drag: {} } },
    },
    world: { tutorial: {} },
  });
  const { world, entitySystem } = board;
  const mergeSystem = new MergeSystem(world, entitySystem, new SimpleMergeStrategy());
  return { board, strategy: new SimilarMergeHelpStrategy({ world, mergeSystem }) };
};

/** From where to where to drag, by columns. */
test.each<[string, string, [number, number] | null]>([
  ['the pair that is complete first', 'rug cup . rug cup', [3, 0]],
  ['a pair with others between', 'box cup box cup cup', [3, 1]],
  ['the greatest of its kind', 'top top', null],
  ['nothing that can be dragged', 'box box', null],
])('a merge to point to: %s', (_name, text, expected) => {
  const help = play(text).strategy.getHelp();
  expect(help && [help.cell1.col, help.cell2.col]).toEqual(expected);
});

test('the one that can be dragged is dragged, and a locked one is passed over', () => {
  const { board, strategy } = play('cup cup cup');
  board.at(0, 0).components.merge.enable = false;
  board.at(0, 2).components.drag.enable = false;
  const help = strategy.getHelp();
  expect([help?.entity1, help?.entity2]).toEqual([board.at(0, 1), board.at(0, 2)]);
});

test('no help is given while a tutorial step runs', () => {
  const { board, strategy } = play('cup cup');
  const { world } = board;
  const wrapped = new TutorialInactiveMergeHelpStrategy({ world, mergeHelpStrategy: strategy });
  const tutorial = world.getComponent(TutorialComponent.KEY)!;
  const step = new TutorialStep();
  tutorial.setTutorial(new Tutorial('merge', [step]));
  const isHelping = () => wrapped.getHelp() !== null;
  expect(isHelping()).toBe(true);
  step.isStarted = true;
  expect(isHelping()).toBe(false);
  tutorial.currentStepIndex = 1;
  expect(isHelping()).toBe(true);
});
