import { BackdropController, BackdropManager } from '@quorvane/playrig';
import { Button, make, type Node, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { Tutorial, TutorialComponent, TutorialStep, World } from '@quorvane/tesselix/engine';
import { expect, test, vi } from 'vitest';
import { endLostLesson } from './endLostLesson';

test('a lesson that blocks the screen ends if there has been nothing to touch in it for some seconds', () => {
  vi.useFakeTimers();
  const stage = createStage();
  const layer = make(BackdropController);
  const button: Node = node({ width: 90, height: 90, components: [make(Button)] });
  for (const each of [node({ components: [layer] }), button]) stage.canvas.addChild(each);
  const backdropManager = new BackdropManager();
  backdropManager.setController(layer);
  const world = new World();
  const lesson = new TutorialComponent();
  const step = new TutorialStep();
  step.isStarted = true;
  lesson.setTutorial(new Tutorial('sell', [step]));
  world.addComponent(TutorialComponent.KEY, lesson);
  const [undoAll, process] = [vi.fn(), vi.fn()];
  const windowManager = { getCurrentWindow: () => null };
  endLostLesson({
    world,
    backdropManager,
    windowManager,
    scenarios: { undoAll },
    pipelineSystem: { process },
  });
  backdropManager.enable();
  const tapFor = (seconds: number): boolean => {
    for (let second = 0; second < seconds; second++) {
      stage.tap({ x: 20, y: 20 });
      vi.advanceTimersByTime(1000);
    }
    return lesson.isComplete;
  };
  backdropManager.attachInput(button);
  expect(tapFor(30)).toBe(false);
  button.active = false;
  // It may be there again soon.
  expect(tapFor(4)).toBe(false);
  // After a pause, the count begins again.
  vi.advanceTimersByTime(60_000);
  expect(tapFor(1)).toBe(false);
  vi.advanceTimersByTime(60_000);
  expect(tapFor(6)).toBe(true);
  expect([undoAll, process].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  stage.destroy();
  vi.useRealTimers();
});
