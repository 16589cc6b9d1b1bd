import { IconComponent } from '@quorvane/playrig';
import {
  Button,
  errorHook,
  Label,
  LabelOutline,
  Layout,
  make,
  type Node,
  node,
  Sprite,
  SpriteFrame,
  Texture,
} from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ButtonHintComponent } from './ButtonHintComponent';
import { CounterBadgeComponent } from './CounterBadgeComponent';
import { ExtendedButtonControlComponent } from './ExtendedButtonControlComponent';
import { ExtendedIconComponent, IconsNodeConfig } from './ExtendedIconComponent';
import { GrayscaleButtonComponent } from './GrayscaleButtonComponent';
import { GrayscaleComponent } from './GrayscaleComponent';
import { HintComponent } from './HintComponent';
import { createTestScene, label, TestLabel } from './helpers/kit.fixture';
import { NodeAnalyticsComponent } from './NodeAnalyticsComponent';
import { RubyPriceComponent } from './RubyPriceComponent';

let kit: ReturnType<typeof createTestScene>;
const reported: unknown[] = [];
const purse = { rubies: 0 };
beforeEach(() => {
  reported.length = 0;
  kit = createTestScene({
    AnalyticsHandler: { handle: async (record: unknown) => reported.push(record) },
    userStorage: { getResource: () => purse.rubies },
  });
});
afterEach(() => kit.close());

function aButton(spinner: Node | null = node()) {
  const words = make(Label);
  const content = make(Layout, { type: 'row' });
  const button = make(Button);
  const face = make(Sprite);
  const control = make(ExtendedButtonControlComponent, {
    _button: button,
    _spinner: spinner,
    _content: content,
    _label: words,
    _discountIconNode: node(),
  });
  const gray = make(GrayscaleButtonComponent);
  const text = node({ components: [words, new TestLabel()] });
  node({
    width: 100,
    height: 40,
    components: [face, button, gray, make(NodeAnalyticsComponent, { _key: 'old' }), control],
    children: [node({ components: [content], children: [text] }), ...(spinner ? [spinner] : [])],
  });
  gray._grayscaleItems = [control.node];
  if (spinner) spinner.active = false;
  kit.add(control);
  kit.stage.advance(0.02);
  const clicks: unknown[] = [];
  control.events.on('click', () => clicks.push('click'));
  control.events.on('clickDisabled', () => clicks.push('disabled'));
  const tap = async (): Promise<unknown[]> => {
    kit.stage.tap(control.node);
    await kit.stage.play(0.02);
    return clicks.splice(0);
  };
  return { control, content: content.node, face, tap, text: text.getComponent(TestLabel)! };
}

describe('the game’s button', () => {
  it('is blocked and shows a spinner until its click is handled, even when that fails', async () => {
    const spinner = node();
    const { control, content, face, tap } = aButton(spinner);
    const faults = vi.fn();
    const forget = errorHook.on(faults);
    let fail = (_: Error): void => {};
    control.events.on('click', () => new Promise((_, reject) => (fail = reject)));
    expect(await tap()).toEqual(['click']);
    expect([spinner.active, content.active, face.material]).toEqual([true, false, 'gray']);
    expect(await tap()).toEqual([]);
    fail(new Error('offline'));
    await kit.stage.play(0.02);
    expect([spinner.active, content.active, face.material]).toEqual([false, true, 'normal']);
    expect([faults.mock.calls.length, await tap()]).toEqual([1, ['click']]);
    forget();
  });

  it('emits an event when it is tapped while disabled, and reports only taps that count', async () => {
    const { control, face, tap } = aButton(null);
    control.initialize({ nodeName: 'buy', label: ['plusAmount', 5], showDiscountIconForce: true });
    expect(await tap()).toEqual(['click']);
    // The second `false` keeps the button's colours.
    control.setInteractable(false, false);
    expect([await tap(), face.material]).toEqual([['disabled'], 'normal']);
    expect(reported).toEqual([{ key: 'buy', type: 'node', eventType: 'touchEnd' }]);
    control.initialize({ interactable: false });
    // `showDiscountIconForce` still shows the icon.
    control.setDiscountIcon(false);
    expect([face.material, control._discountIconNode!.active]).toEqual(['gray', true]);
  });

  it('shows a text by its key, with values', () => {
    const { control, text } = aButton();
    control.label = ['plusAmount', 5];
    expect(text.text).toBe('plusAmount 5');
  });
});

describe('a hint', () => {
  function aHint(): HintComponent {
    const hint = make(HintComponent, { _label: label(), _tooltipDuration: 1 });
    node({ active: false, components: [hint] });
    return kit.add(hint);
  }

  it('shows for a while when a blocked button is tapped', async () => {
    const hint = aHint();
    const blocked = make(Button, { interactable: false });
    const buttonHint = make(ButtonHintComponent, { _hint: hint });
    node({ width: 50, height: 50, components: [blocked, buttonHint] });
    kit.add(buttonHint);
    buttonHint.setMessage('Level 5 first');
    kit.stage.tap(buttonHint.node);
    await kit.stage.play(0.5);
    expect([hint.isShown(), hint.node.opacity, (hint._label as TestLabel).text]).toEqual([
      true,
      255,
      'Level 5 first',
    ]);
    await kit.stage.play(1);
    expect(hint.isShown()).toBe(false);
    blocked.interactable = true;
    kit.stage.tap(buttonHint.node);
    expect(hint.isShown()).toBe(false);
  });

  it('resolves a call when a later one interrupts it', async () => {
    const hint = aHint();
    const ends: string[] = [];
    hint.tooltipIfHidden().then(() => ends.push('first'));
    hint.tooltipIfHidden().then(() => ends.push('already shown'));
    await kit.stage.play(0.1);
    hint.tooltip({ message: 'again', position: { x: 3, y: 4 } }).then(() => ends.push('second'));
    await kit.stage.play(0.02);
    expect(ends).toEqual(['already shown', 'first']);
    hint.hide(true).then(() => ends.push('hidden'));
    await kit.stage.play(0.02);
    expect([ends.slice(2).toSorted(), hint.isShown(), hint.node.x]).toEqual([['hidden', 'second'], false, 3]);
    // A call also ends when the hint is destroyed.
    const last = hint.tooltip();
    await kit.stage.play(0.3);
    hint.node.destroy();
    await last;
  });
});

it('a badge is hidden while its number is 0', () => {
  const badge = kit.add(make(CounterBadgeComponent, { _label: label(), _counter: 0 }));
  expect(badge.node.active).toBe(false);
  badge.counter = 2;
  expect([badge.node.active, (badge._label as TestLabel).text]).toEqual([true, '2']);
});

it('nodes that are added to gray ones turn gray only when `grayscale` is set again', () => {
  const [first, second] = [make(Sprite), make(Sprite)];
  for (const sprite of [first, second]) node({ components: [sprite] });
  const gray = kit.add(make(GrayscaleComponent, { _grayscaleItems: [first.node, node()] }));
  gray.grayscale = true;
  gray.addNodes([second.node]);
  expect([first.material, second.material]).toEqual(['gray', 'normal']);
  gray.grayscale = true;
  expect(second.material).toBe('gray');
});

it('an icon can show a node for each key, also one that two keys share, and is hidden for an unknown key', () => {
  const [sun, moon] = [node(), node()];
  const icon = make(ExtendedIconComponent, {
    _useNodes: true,
    _iconNodes: [
      new IconsNodeConfig('day', sun),
      new IconsNodeConfig('noon', sun),
      new IconsNodeConfig('night', moon),
    ],
  });
  kit.add(icon, sun, moon);
  const changed = vi.fn();
  icon.node.on(IconComponent.EVENT_CHANGE_ICON, changed);
  icon.icon = 'day';
  expect([icon.node.active, sun.active, moon.active]).toEqual([true, true, false]);
  icon.icon = 'fog';
  expect([icon.node.active, sun.active, moon.active]).toEqual([false, false, false]);
  // `true` changes the icon without an event.
  icon.setIcon('night', true);
  expect([icon.node.active, changed.mock.calls]).toEqual([true, [['day'], ['fog']]]);
});

it('a price in rubies is pale and red until the player has enough, and has its own colour at 0', () => {
  const [green, pale, blue] = [1, 2, 3].map((size) => new SpriteFrame(new Texture(size, size)));
  const face = make(Sprite, { spriteFrame: green });
  const number = make(Label);
  const outline = make(LabelOutline);
  const price = make(RubyPriceComponent, { _paleFrame: pale, _freeFrame: blue, _number: number });
  const digits = node({ components: [number, outline] });
  node({ components: [face, price], children: [digits] });
  kit.add(price);
  const usualColor = outline.color;
  const look = (rubies: number) => {
    purse.rubies = rubies;
    kit.stage.advance(0.02);
    return [face.spriteFrame === pale, outline.color === usualColor];
  };
  price.price = 50;
  expect([look(49), look(50), look(27)]).toEqual([
    [true, false],
    [false, true],
    [true, false],
  ]);
  price.price = 20;
  expect(look(27)).toEqual([false, true]);
  const frames = [0, 20].map((amount) => {
    price.price = amount;
    look(27);
    return face.spriteFrame;
  });
  expect(frames).toEqual([blue, green]);
});
