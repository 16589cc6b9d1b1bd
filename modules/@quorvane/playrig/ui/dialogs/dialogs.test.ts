import { Inject } from '@quorvane/corebits';
import { Button, Label, make, type Node, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { I18N, I18NLabel } from '../../i18n';
import { TypableTextComponent } from '../typable-text';
import { Hero } from './Hero';
import { SingleViewDialogComponent } from './SingleViewDialogComponent';
import { SpeakerComponent } from './SpeakerComponent';

let stage: TestStage;
let box: SingleViewDialogComponent;
let figures: Node[];
let next: Node;
let skip: Node;

beforeEach(() => {
  stage = createStage();
  const i18n = new I18N({ fallbackLanguage: 'en' });
  i18n.registerLanguage('en', { rosa: 'Aunt Rosa', tom: 'Tom' });
  Inject.setRegistry({ getInject: () => i18n });
  // Two heroes have the key "rosa"; the first one is used.
  figures = ['rosa', 'tom', 'other rosa'].map((name) =>
    node({ name, active: false, components: [new SpeakerComponent()] }),
  );
  const heroName = make(I18NLabel);
  const text = make(TypableTextComponent, { _typeDelay: 0.1 });
  next = node({ name: 'next', components: [make(Button)] });
  skip = node({ name: 'skip', width: 50, height: 50, active: false });
  box = make(SingleViewDialogComponent, {
    _heroes: figures.map((figure) => new Hero(figure.name.replace('other ', ''), figure, figure.name)),
    _heroName: heroName,
    _text: text,
    _buttonNext: next.getComponent(Button),
    _buttonSkip: skip,
  });
  const name = node({ name: 'name', components: [make(Label), heroName] });
  const speech = node({ name: 'speech', components: [make(Label), text] });
  stage.canvas.addChild(
    node({ name: 'box', components: [box], children: [...figures, name, speech, next, skip] }),
  );
});
afterEach(() => stage.destroy());

const read = (part: string) => box.node.child(part)!.getComponent(Label)!.string;
const seen = () => figures.filter((figure) => figure.active).map((figure) => figure.name);
const ended = async (work: Promise<unknown>, seconds = 0) => {
  let isDone = false;
  void work.then(() => {
    isDone = true;
  });
  await stage.play(seconds);
  return isDone;
};

it('shows only the current speaker, and passes emotions on to the heroes', async () => {
  const feelings = figures.map((figure) => vi.spyOn(figure.getComponent(SpeakerComponent)!, 'setEmotion'));
  // Nobody speaks yet, so this reaches nobody.
  await box.setEmotion('happy');
  await box.setSpeaker('tom');
  await box.setSpeaker('rosa');
  expect([seen(), read('name')]).toEqual([['rosa'], 'Aunt Rosa']);
  await box.setSpeaker('nobody');
  await box.setEmotion('sad');
  await box.setHeroEmotion('tom', 'angry');
  expect([seen(), read('name')]).toEqual([['rosa'], 'Aunt Rosa']);
  expect(feelings.map((spy) => spy.mock.calls)).toEqual([[['sad']], [['angry']], []]);
});

it('types a speech, faster after a tap anywhere', async () => {
  const speech = 'Mind the step!';
  expect(await ended(box.setSpeech(speech), 1)).toBe(false);
  stage.tap({ x: 5, y: 5 });
  await stage.play(0.2);
  expect(read('speech')).toBe(speech);
  // A tap between two speeches doesn't speed up the second one.
  stage.tap({ x: 5, y: 5 });
  const second = box.setSpeech('Hello');
  expect(await ended(second, 0.3)).toBe(false);
  expect(await ended(second, 0.3)).toBe(true);
});

it('state "skip" shrinks the next button; "show" brings it back and ends the wait for the shrinking', async () => {
  expect(await ended(box.setState('skip'), 0.3)).toBe(true);
  expect([next.scale, next.opacity]).toEqual([0, 0]);
  const shrinking = box.setState('skip');
  await box.setState('show');
  expect(await ended(shrinking, 0.3)).toBe(true);
  expect([next.scale, next.opacity]).toEqual([1, 255]);
});

it('nobody waits for the speech or the button of a hidden box', async () => {
  const speech = box.setSpeech('Hello');
  await box.hide();
  expect(await ended(speech)).toBe(true);
  expect(await ended(box.setSpeech('Anybody there?'))).toBe(true);
  expect(await ended(box.setState('skip'))).toBe(true);
});

it('fades in only once, and `hide` resets `isSkipAll`', async () => {
  const shown = box.show();
  expect(box.node.opacity).toBe(0);
  expect(await ended(shown, 0.3)).toBe(true);
  expect(box.node.opacity).toBe(255);
  await box.show();
  expect(box.node.opacity).toBe(255);

  await box.setSkippable(true);
  expect(box.isSkipAll).toBe(false);
  stage.tap(skip);
  expect(box.isSkipAll).toBe(true);
  await box.hide();
  expect([box.isSkipAll, box.node.active]).toEqual([false, false]);
});
