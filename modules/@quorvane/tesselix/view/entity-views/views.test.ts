import { Label, make, type Node, node, ProgressBar, vec2 } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { type Goal, SimpleGoal, TimerComponent } from '../../engine';
import { ManualClock } from '../../engine/testing';
import {
  EntityViewComponent,
  GoalCollectionViewComponent,
  GoalCounterViewComponent,
  NodeHolder,
  RadialTimerViewComponent,
  SelectionViewComponent,
  SlotViewComponent,
  TimerViewComponent,
} from '.';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

test('a decorator is added to the holder with its key, or to the view itself', () => {
  const holder = node();
  const view = make(EntityViewComponent, { _holders: [new NodeHolder({ key: 'timer', node: holder })] });
  const root = node({ components: [view], children: [holder] });
  const [timer, lock] = [node(), node()];
  view.addDecorator('timer', timer);
  view.addDecorator('lock', lock);
  expect([timer.parent, lock.parent]).toEqual([holder, root]);
  view.removeDecorator('lock');
  expect([view.getDecorator('lock'), lock.parent, lock.isValid]).toEqual([null, null, true]);
  expect(view.getDecorator('timer')).toBe(timer);
});

test('a place for decorators is made when the first one needs it, and can be shared', () => {
  const place = { name: 'corner', x: 7, zIndex: -1 };
  const _holders = ['bolt', 'chest'].map((key) => new NodeHolder({ key, place }));
  const picture = node();
  const view = make(EntityViewComponent, { _holders });
  const root = node({ components: [view], children: [picture] });
  expect(root.children).toHaveLength(1);
  const [bolt, chest] = [node(), node()];
  view.addDecorator('bolt', bolt);
  view.addDecorator('chest', chest);
  expect(root.children).toEqual([bolt.parent, picture]);
  expect([chest.parent, bolt.parent!.x]).toEqual([bolt.parent, 7]);
});

test('the selection marker pulses, and the wait for it ends even if the marker is hidden', async () => {
  const target = node();
  const view = make(SelectionViewComponent, { target });
  stage.canvas.addChild(node({ x: 100, components: [view], children: [target] }));
  expect(target.active).toBe(false);
  let isDone = false;
  const shown = view.show(stage.canvas.toWorld(vec2(130, 5))).then(() => {
    isDone = true;
  });
  expect([target.active, target.position]).toEqual([true, vec2(30, 5)]);
  stage.advance(0.1);
  expect(target.scale).toBeCloseTo(1.1);
  view.hide();
  await stage.play(0.15);
  await shown;
  expect([isDone, target.scale]).toEqual([true, 1]);
});

test('a slot is active while a dragged item is over it, if it is open, and reports each change once', () => {
  class Slot extends SlotViewComponent {
    isOpen = true;
    protected override _isValid = () => this.isOpen;
  }
  const slot = make(Slot);
  const place = node({ width: 50, height: 50, components: [slot] });
  const heard: unknown[] = [];
  place.on(SlotViewComponent.EVENT_CHANGE_STATE, (...states) => heard.push(states));
  const item = node({ width: 10, height: 10 });
  item.on('touch-move', (touch) => slot.updateState(touch));
  stage.canvas.addChild(item);
  // The slot isn't in the scene yet, so the finger can't be over it.
  const finger = stage.touch(item).move(item);
  stage.canvas.addChild(place);
  // The slot lies in the middle of the screen. Both points are on it.
  finger.move(vec2(960, 540)).move(vec2(970, 540));
  const { STATE_ACTIVE, STATE_INACTIVE } = SlotViewComponent;
  expect(heard).toEqual([[STATE_ACTIVE, STATE_INACTIVE]]);
  slot.isOpen = false;
  finger.move(vec2(960, 540));
  expect(slot.getState()).toBe(STATE_INACTIVE);
});

const timerOf = (clock: ManualClock, duration: number) =>
  new TimerComponent({ startTime: clock.now(), duration }, clock);

test('a countdown is visible until it is stopped or gets a timer that is over', async () => {
  const clock = new ManualClock();
  const view = make(TimerViewComponent);
  const [early, over] = [timerOf(clock, 2000), timerOf(clock, 0)];
  const root = node({ components: [view] });
  let isDone = false;
  // The view isn't loaded yet.
  view.startTimer(early).then(() => {
    isDone = true;
  });
  stage.canvas.addChild(root);
  await stage.play(1.9);
  expect([root.active, isDone]).toEqual([true, false]);
  await stage.play(0.2);
  expect([root.active, isDone]).toEqual([true, true]);
  await view.startTimer(over);
  expect(root.active).toBe(false);
  // The clock stands still, so this timer still has its two seconds.
  const again = view.startTimer(early);
  await stage.play(0.1);
  await view.stopTimer();
  expect(root.active).toBe(false);
  await again;
});

test('a countdown that is cancelled immediately is never shown', async () => {
  const view = make(TimerViewComponent);
  const root = node({ components: [view] });
  stage.canvas.addChild(root);
  const started = view.startTimer(timerOf(new ManualClock(), 2000));
  await view.stopTimer();
  await started;
  await stage.play(0.1);
  expect(root.active).toBe(false);
});

test('a round countdown fills its bar step by step, for the newest timer only', async () => {
  const clock = new ManualClock();
  const bar = make(ProgressBar);
  const steps: number[] = [];
  Object.defineProperty(bar, 'progress', { set: (value: number) => steps.push(value) });
  const view = make(RadialTimerViewComponent, { _progressBar: bar, _segments: 4 });
  stage.canvas.addChild(node({ components: [view] }));
  const play = async (seconds: number) => {
    for (let tenths = 0; tenths < seconds * 10; tenths++) {
      clock.advance(100);
      await stage.play(0.1, 0.1);
    }
  };
  view.startTimer(timerOf(clock, 100_000));
  await play(0.1);
  steps.length = 0;
  const done = view.startTimer(timerOf(clock, 4000));
  await stage.play(0.01);
  await play(6);
  await done;
  expect(steps).toHaveLength(5);
  expect([steps[0], steps.at(-1)]).toEqual([0, 1]);
});

const counter = (): Node => {
  const [icon, label, mark] = [node(), node({ components: [make(Label)] }), node({ active: false })];
  const view = make(GoalCounterViewComponent, { icon, counter: label, completedIcon: mark });
  return node({ components: [view], children: [icon, label, mark] });
};

const goalsBar = (places: number, goals: Goal[]) => {
  const placeholders = Array.from({ length: places }, () => node());
  const bar = make(GoalCollectionViewComponent, { goalCounterPrefab: counter(), placeholders });
  node({ components: [bar], children: placeholders });
  for (const goal of goals) bar.addGoal(goal, node());
  const textOf = (index: number) =>
    bar.getGoals()[index].counterViewNode.getComponentInChildren(Label)?.string;
  return { bar, placeholders, textOf };
};

test.each([
  [1, 3, [3]],
  [3, 4, [1, 1, 1]],
])('one place takes all goals, several take one each (%i places, %i goals)', (places, count, counters) => {
  const goals = Array.from({ length: count }, () => new SimpleGoal('cup', 1));
  const { placeholders } = goalsBar(places, goals);
  expect(placeholders.map((place) => place.children.length)).toEqual(counters);
});

test('counters stay between 0 and the total, and the bar is completed with its last goal', () => {
  class TextGoal extends SimpleGoal {
    override get counter(): string {
      return `${this.count}/${this.total}`;
    }
  }
  const [cups, pots] = [new SimpleGoal('cup', 5, 2), new TextGoal('pot', 5, 2)];
  const { bar, textOf } = goalsBar(2, [cups, pots]);
  expect([textOf(0), textOf(1)]).toEqual(['3', '2/5']);
  bar.setDiff(cups, -4);
  bar.setDiff(pots, 9);
  // After a change, the view shows a plain number instead of the goal's own text.
  expect([textOf(0), textOf(1)]).toEqual(['0', '5']);
  bar.setCompleted(cups);
  expect([bar.isCompleted(cups), bar.isCompletedAll()]).toEqual([true, false]);
  bar.setCompleted(pots);
  expect(bar.isCompletedAll()).toBe(true);
});
