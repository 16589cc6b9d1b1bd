import { beforeEach, expect, test, vi } from 'vitest';
import { SpriteFrame, Texture } from '../assets';
import { globalEvents, NodeEvent } from '../events';
import { errorHook } from '../frame';
import { input } from '../input';
import { Component, cloneNode, component, make, type Node, node } from '../nodes';
import { createStage, type TestStage } from '../testing';
import { BUTTON_PRESSED, Button, CLICK } from './Button';
import { ClickHandler } from './ClickHandler';
import { Sprite } from './Sprite';

@component('TapLog')
class TapLog extends Component {
  heard: string[] = [];
  note(_event: unknown, data: string): void {
    this.heard.push(data);
  }
  fail(): void {
    throw new Error('broken handler');
  }
}

let stage: TestStage;
let log: TapLog;
let shop: Node;
let button: Button;

function handler(data: string, method = 'note'): ClickHandler {
  return new ClickHandler({ target: log.node, component: 'TapLog', handler: method, data });
}

beforeEach(() => {
  stage = createStage();
  log = make(TapLog);
  button = make(Button);
  shop = node({
    components: [log],
    children: [node({ name: 'buy', width: 100, height: 50, components: [button] })],
  });
  stage.canvas.addChild(shop);
});

test('a click calls the stored handlers in order, between the listeners for touches and for CLICK', () => {
  button.clickEvents = [handler('first')];
  button.clickEvents.push(handler('second'));
  // Joins after the button's own listener, but the button waits for it before it handles the click.
  button.node.on(NodeEvent.TOUCH_END, () => log.heard.push('touch'));
  button.node.on(CLICK, () => log.heard.push('click'));
  stage.tap(button.node);
  expect(log.heard).toEqual(['touch', 'first', 'second', 'click']);
});

test('a handler that fails or is missing does not keep the others from being called', () => {
  const errors: unknown[] = [];
  const stop = errorHook.on((error) => errors.push(error));
  button.clickEvents = [handler('', 'fail'), handler('', 'missing'), handler('after')];
  stage.tap(button.node);
  stop();
  expect(log.heard).toEqual(['after']);
  expect(errors).toHaveLength(2);
});

test('a button that is disabled or not interactable isn’t clicked, but its node still gets touches', () => {
  let touched = 0;
  button.node.on(NodeEvent.TOUCH_END, () => touched++);
  button.clickEvents = [handler('click')];
  button.interactable = false;
  stage.tap(button.node);
  expect(touched).toBe(1);
  expect(log.heard).toEqual([]);
  button.enabled = false;
  button.interactable = true;
  stage.tap(button.node);
  expect(touched).toBe(2);
  expect(log.heard).toEqual([]);
});

test.each<[string, number, Partial<Button>]>([
  ['with a click handler', 1, {}],
  ['that is not interactable', 0, { interactable: false }],
  ['that is silent', 0, { silent: true }],
  ['without handlers or a transition', 0, { clickEvents: [] }],
])('a press of a button %s emits BUTTON_PRESSED %i time(s)', (_, times, fields) => {
  const events: unknown[] = [];
  globalEvents.on(BUTTON_PRESSED, (pressed: Button) => events.push(pressed, ...log.heard), events);
  Object.assign(button, { clickEvents: [handler('click')], ...fields });
  stage.tap(button.node);
  globalEvents.offOwner(events);
  // Emitted before any handler is called, or the sound would come late.
  expect(events).toEqual(Array(times).fill(button));
});

test('letting go outside is no click', () => {
  button.clickEvents = [handler('click')];
  stage.touch(button.node).move({ x: 5, y: 5 }).release();
  expect(log.heard).toEqual([]);
});

test('handlers of a copied tree call the copy', () => {
  button.clickEvents = [handler('click')];
  const copy = cloneNode(shop);
  shop.destroy();
  stage.canvas.addChild(copy);
  stage.tap(copy.find('buy')!);
  expect(copy.getComponent(TapLog)?.heard).toEqual(['click']);
  expect(log.heard).toEqual([]);
});

test('the picture of a button follows its state', () => {
  const [normal, pressed, disabled] = [1, 2, 3].map((size) => new SpriteFrame(new Texture(size, size)));
  const sprite = button.node.addComponent(Sprite);
  Object.assign(button, { transition: 'sprite', normalSprite: normal, pressedSprite: pressed });
  button.disabledSprite = disabled;
  expect(sprite.spriteFrame).toBe(normal);
  const finger = stage.touch(button.node);
  expect(sprite.spriteFrame).toBe(pressed);
  finger.release();
  expect(sprite.spriteFrame).toBe(normal);
  button.interactable = false;
  expect(sprite.spriteFrame).toBe(disabled);
});

test('the zoom multiplies the current scale, and is undone by a release or when the node is hidden', () => {
  button.transition = 'scale';
  button.node.scale = 0.7;
  const finger = stage.touch(button.node);
  stage.advance(0.2);
  expect(button.node.scale).toBeCloseTo(0.665);
  // Something else sets the scale meanwhile: 1.9 is 2, times the zoom of 0.95.
  button.node.scale = 1.9;
  finger.release();
  stage.advance(0.2);
  expect(button.node.scale).toBeCloseTo(2);
  stage.touch(button.node);
  stage.advance(0.05);
  button.node.active = false;
  expect(button.node.scale).toBeCloseTo(2);
});

test.each(['a button', 'a node that only listens to touches'])(
  'quick further taps don’t press a careful button that has just replaced %s',
  (what) => {
    const sell = node({
      active: false,
      width: 100,
      height: 50,
      components: [make(Button, { careful: true })],
    });
    shop.addChild(sell);
    const sold = vi.fn();
    // Some listeners answer the touch itself.
    for (const event of [NodeEvent.TOUCH_END, CLICK]) sell.on(event, sold);
    button.enabled = what === 'a button';
    button.node.on(NodeEvent.TOUCH_END, () => {
      button.node.active = false;
      sell.active = true;
    });
    stage.tap(button.node);
    // The player goes on tapping, and then looks.
    for (const pause of [0.7, 0.3, 0.3]) {
      stage.advance(pause);
      stage.tap(sell);
    }
    expect(sold).not.toHaveBeenCalled();
    stage.advance(0.4);
    stage.tap(sell);
    expect(sold).toHaveBeenCalledTimes(2);
  },
);

test('a careful button answers players who quickly choose one item after the other', () => {
  const [collect, sell] = [0, 1].map(() =>
    node({ width: 100, height: 50, components: [make(Button, { careful: true })] }),
  );
  const item = node({ x: 200, width: 50, height: 50, components: [make(Button)] });
  shop.addChild(collect!).addChild(item);
  const sold = vi.fn();
  sell!.on(CLICK, sold);
  stage.tap(collect!);
  stage.advance(0.3);
  // The chosen item can be sold, and the button for that takes the place of the other one.
  stage.tap(item);
  collect!.active = false;
  shop.addChild(sell!);
  stage.advance(0.3);
  stage.tap(sell!);
  expect(sold).toHaveBeenCalledOnce();
});

test('a careful button already on screen answers every tap, also after a tap beside it or a scroll', () => {
  const unlock = node({ width: 100, height: 50, components: [make(Button, { careful: true })] });
  const item = node({ x: 200, width: 50, height: 50, components: [make(Button)] });
  shop.addChild(unlock).addChild(item);
  const paid = vi.fn();
  unlock.on(CLICK, paid);
  for (const tapped of [unlock, unlock, item, unlock]) stage.tap(tapped);
  expect(paid).toHaveBeenCalledTimes(3);
  const finger = stage.touch(item);
  // As when a list begins to scroll.
  input.passTouchTo(stage.canvas);
  finger.move(unlock).release();
  stage.tap(unlock);
  expect(paid).toHaveBeenCalledTimes(4);
});

test('a swipe does not press a careful button, even if it ends there, but a quick tap after it does', () => {
  const clicked = vi.fn();
  button.node.on(CLICK, clicked);
  for (const careful of [false, true]) {
    button.careful = careful;
    const { x, y } = button.node.toWorld({ x: 0, y: 0 });
    stage.touch({ x: x - 40, y }).release({ x: x + 40, y });
  }
  expect(clicked).toHaveBeenCalledOnce();
  stage.tap(button.node);
  expect(clicked).toHaveBeenCalledTimes(2);
});
