import { Label, node } from '@quorvane/stage';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { TranslationHandler } from '../../translation-handler';
import { createRoom, dialogPrefab } from '../room.fixture';
import { DialogScenarioBuilder } from './DialogScenarioBuilder';
import { TutorialScenarioBuilder } from './TutorialScenarioBuilder';

let room: ReturnType<typeof createRoom>;
beforeEach(() => {
  room = createRoom();
});
afterEach(() => room.stage.destroy());

// Kettle and teapot are 100 wide and high, 300 to the left and right of the centre. The sign is half as wide.
it.each([
  [undefined, ['kettle'], [-300, 75]],
  [{ x: 1, y: 0 }, ['kettle'], [-225, 0]],
  [{ x: 0, y: -1 }, ['kettle', 'teapot'], [0, -75]],
  // The room has no sofa, so the sign stays where it was.
  [undefined, ['sofa'], [7, 7]],
])('with direction %j and targets %j, a node ends up at %j', async (direction, targets, place) => {
  const sign = node({ x: 7, y: 7, width: 50, height: 50 });
  room.stage.canvas.addChild(sign);
  await new TutorialScenarioBuilder(room.options).setTargetPosition(targets, sign, direction).build().run();
  expect([sign.x, sign.y]).toEqual(place);
});

it('a delay follows the time of the stage', async () => {
  let isOver = false;
  void new TutorialScenarioBuilder()
    .addDelay(2)
    .addAction(() => {
      isOver = true;
    })
    .build()
    .run();
  await room.stage.play(1.9);
  expect(isOver).toBe(false);
  await room.stage.play(0.2);
  expect(isOver).toBe(true);
});

it('a speech is translated by a handler or a function, or shows its key', async () => {
  class Shouter extends TranslationHandler {
    override translate(key: string): string {
      return `${key}!`;
    }
  }
  const builder = new DialogScenarioBuilder(room.options).createDialog(dialogPrefab, 'left').showDialog();
  const heard: unknown[] = [];
  for (const handler of [new Shouter(), (key: string) => `${key}?`, null]) {
    void builder.setSpeechTranslation(handler).addSpeech('tea').build().run();
    await room.stage.play(1);
    heard.push(room.things.left.getComponentInChildren(Label)?.string);
  }
  expect(heard).toEqual(['tea!', 'tea?', 'tea']);
});

it('a dialog that ends doesn’t remove the box if the next dialog already uses it', async () => {
  const builder = () => new DialogScenarioBuilder(room.options);
  const say = (key: string) =>
    builder().createDialog(dialogPrefab, 'left').showDialog().addSpeech(key).build().run();
  void say('tea');
  await room.stage.play(1);
  void builder().setDialogFromHolder('left').beginDialog().hideDialog().build().run();
  void say('cake');
  await room.stage.play(1);
  const box = room.things.left.children[0];
  expect([box?.activeInHierarchy, box?.getComponentInChildren(Label)?.string]).toEqual([true, 'cake']);
});
