import { TypableTextComponent } from '@quorvane/playrig';
import { globalEvents, Label, make, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { HMSingleViewDialogComponent, SimpleDialogComponent } from './dialogs';
import { ResetHeightOnChildRemove } from './ResetHeightOnChildRemove';
import { PlaySoundOnDestroyComponent } from './sounds';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

test('a container takes up no room once it is empty', () => {
  const _content = node({ children: [node({}), node({})] });
  const box = node({
    height: 80,
    components: [make(ResetHeightOnChildRemove, { _content })],
    children: [_content],
  });
  stage.canvas.addChild(box);
  stage.advance(0);
  _content.children[0].destroy();
  expect(box.height).toBe(80);
  _content.children[0].destroy();
  expect(box.height).toBe(0);
});

test('a touch anywhere completes a text that is being typed', async () => {
  const label = make(Label);
  const _text = make(TypableTextComponent, { _typeDelay: 0.1 });
  const dialog = make(SimpleDialogComponent, { _text });
  stage.canvas.addChild(node({ components: [label, _text, dialog] }));
  const read = vi.fn();
  dialog.setSpeech('A long story').then(read);
  await stage.play(0.35);
  expect([label.string, read.mock.calls.length]).toEqual(['A l', 0]);
  stage.tap(stage.canvas);
  await stage.play(0.2);
  expect([label.string, read.mock.calls.length]).toEqual(['A long story', 1]);
});

test('a dialog box with a label of its own shows the whole text at once', async () => {
  const setString = vi.fn();
  const dialog = make(HMSingleViewDialogComponent, { _label: { setString } as unknown as LocalisedLabel });
  stage.canvas.addChild(node({ components: [dialog] }));
  await dialog.setSpeech('Hello');
  expect(setString).toHaveBeenCalledWith('raw', ['Hello']);
});

test('a node plays its sound when it is destroyed', () => {
  const heard: string[] = [];
  globalEvents.on('playSound', (sound: string) => heard.push(sound));
  for (const _soundName of ['earnMoney', ''] as const) {
    const coin = node({ components: [make(PlaySoundOnDestroyComponent, { _soundName })] });
    stage.canvas.addChild(coin);
    coin.destroy();
  }
  expect(heard).toEqual(['earnMoney']);
});
