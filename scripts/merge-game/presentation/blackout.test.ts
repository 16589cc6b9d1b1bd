import { globals, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { AnimationData, ChainAnimation, DummyAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { GameFlags } from '#scripts/common/GameFlags';
import { MergeBoosterSystem } from '../boosters/MergeBoosterSystem';
import { MergeBoosterBlackoutAnimationDataComponent } from '../drag/dimming';
import type { EntityInfoComponent } from '../panels/item-info/EntityInfoComponent';
import {
  type BlackoutOptions,
  MergeBoosterHideBlackoutAnimationBuilder,
  MergeBoosterShowBlackoutAnimationBuilder,
} from './blackout';
import { showBoard } from './board.fixture';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

/** Shows a board with a booster, which can be used on the cup, but not on the pot. */
const openBoard = () => {
  const lit = new Set<unknown>();
  const endings: (() => void)[] = [];
  const backdropManager: BlackoutOptions['backdropManager'] = {
    show: async () => {},
    hide: () => new Promise<void>((resolve) => endings.push(resolve)),
    highlight: (part) => void lit.add(part),
    unhighlight: (part) => void lit.delete(part),
  };
  const pinned: boolean[] = [];
  const entityInfo = {
    isValid: true,
    pinHelpBubble: (isPinned: boolean) => pinned.push(isPinned),
  } as unknown as EntityInfoComponent;
  const panel = node({});
  stage.canvas.addChild(panel);
  const shown = showBoard(stage, 'booster cup pot', {
    components: { blackout: MergeBoosterBlackoutAnimationDataComponent },
    world: { blackout: {} },
    pipeline: ({ world }) => {
      const options = { world, backdropManager, entityInfo };
      // On the real board, the start of a drag has more to play before.
      const others = Object.assign(new GameActionBuilder(), {
        build: () => [[new AnimationData(null, new ChainAnimation([new DummyAnimation()]))]],
      });
      return [
        [{ state: MergeBoosterSystem.STATE_SHOW_BLACKOUT, builder: others }],
        [
          {
            state: MergeBoosterSystem.STATE_SHOW_BLACKOUT,
            builder: new MergeBoosterShowBlackoutAnimationBuilder({ ...options, highlight: [panel] }),
          },
          {
            state: MergeBoosterSystem.STATE_HIDE_BLACKOUT,
            builder: new MergeBoosterHideBlackoutAnimationBuilder({ ...options, unhighlight: [panel] }),
          },
        ],
      ];
    },
  });
  const { board, nodeAt } = shown;
  board.world.getComponentByClass(MergeBoosterBlackoutAnimationDataComponent)!.addEntity(board.at(0, 2));
  const tell = (state: typeof MergeBoosterSystem.STATE_SHOW_BLACKOUT) => {
    board.world.pushState(state, null);
    board.run();
  };
  return {
    take: () => tell(MergeBoosterSystem.STATE_SHOW_BLACKOUT),
    drop: () => tell(MergeBoosterSystem.STATE_HIDE_BLACKOUT),
    removeBackdrop: () => endings.shift()!(),
    /** The opacities of the cup, on which the booster can act, and of the pot, on which it can't. */
    seen: () => [nodeAt(0, 1).opacity, nodeAt(0, 2).opacity],
    /** Number of highlighted nodes, the flag that a booster is dragged, and whether the help stays open. */
    light: () => [lit.size, globals[GameFlags.BOOSTER_HINT_SHOWS], pinned.at(-1)],
    isOpen: shown.isOpen,
  };
};

test('items that a booster can’t act on fade while it is dragged; the highlight ends with the backdrop', async () => {
  const { take, drop, removeBackdrop, seen, light, isOpen } = openBoard();
  take();
  await stage.play(0.05);
  expect([light(), isOpen()]).toEqual([[1, true, true], true]);
  await stage.play(0.2);
  expect(seen()).toEqual([255, 80]);
  drop();
  await stage.play(0.25);
  expect([seen(), light()]).toEqual([
    [255, 255],
    [1, true, true],
  ]);
  removeBackdrop();
  await stage.play(0);
  expect(light()).toEqual([0, false, false]);
});

test('nothing stays faded when a booster is dragged and dropped within a frame', async () => {
  const { take, drop, seen } = openBoard();
  take();
  drop();
  await stage.play(0.25);
  expect(seen()).toEqual([255, 255]);
});

test('the highlight stays when a booster is picked up again at once', async () => {
  const { take, drop, removeBackdrop, light } = openBoard();
  take();
  drop();
  take();
  removeBackdrop();
  await stage.play(0);
  expect(light()).toEqual([1, true, true]);
  drop();
  removeBackdrop();
  await stage.play(0);
  expect(light()).toEqual([0, false, false]);
});

test('leaving the board while a booster is dragged clears the flag that blocks the scene’s checks', () => {
  const { take, light } = openBoard();
  take();
  stage.scene.destroy();
  expect(light()[1]).toBe(false);
});
