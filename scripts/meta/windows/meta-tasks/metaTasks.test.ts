import { definePrefab, make, type Node, node } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import type { TestLabel } from '../../components/helpers/kit.fixture';
import { button, contentsOf, label, openLayout, part } from '../windows.fixture';
import { MetaTaskComponent, type MetaTaskComponentAnimation } from './MetaTaskComponent';
import type { MetaTaskRow, MetaTasksContent } from './MetaTasksContent';
import { MetaTasksWindowLayoutComponent } from './MetaTasksWindowLayoutComponent';

const priceButton = {
  prefab: definePrefab(() => node({ components: [make(ExtendedButtonControlComponent)] })),
};

/** A row whose parts can be looked at. */
const task = {
  prefab: definePrefab(() => {
    const _taskButton = button();
    const fields = { _nameLabel: label(), _completeMark: node({ active: false }), _buttonRoot: node() };
    const row = make(MetaTaskComponent, { ...fields, _taskButton });
    return node({
      components: [row],
      children: [fields._nameLabel.node, fields._completeMark, fields._buttonRoot, _taskButton.node],
    });
  }),
  button: priceButton,
  completeButton: priceButton,
};

const onlyTask = {
  ...task,
  prefab: definePrefab(() => node({ name: 'only', components: [make(MetaTaskComponent)] })),
};

let page: ReturnType<typeof openLayout>;
beforeEach(() => {
  page = openLayout({ metaHelper: { getMetaTaskIconView: () => null } });
});
afterEach(() => page.close());

function list() {
  const fields = {
    _tasksRoot: node(),
    _progressBar: node(),
    _progressLabel: label(),
    _newRoomView: node({ active: false }),
    _newRoomImageRoot: node(),
    _goToNewRoomLabel: label(),
    _playNewRoomButtonLabel: label(),
    _content: node(),
    _prize1: node({ active: false }),
    _prize2: node({ active: false }),
  };
  const layout = make(MetaTasksWindowLayoutComponent, fields);
  for (const value of Object.values(fields)) page.window.node.addChild('node' in value ? value.node : value);
  return { ...fields, layout: page.show(layout, { task, onlyTask, roomImage: part, resource: part }) };
}

const row = (name: string, initialState: Partial<MetaTaskRow['initialState']> = {}) =>
  ({
    taskConfig: { icon: 'decor_icon' },
    name,
    rewards: [],
    taskPrice: null,
    tutorialIds: [],
    showInfo: false,
    leftComplete: 1,
    completedAmount: 0,
    showAccent: true,
    clickData: { task: name },
    initialState: {
      active: true,
      animateComplete: false,
      needAppearAnim: false,
      needDisappearAnim: false,
      ...initialState,
    },
  }) as unknown as MetaTaskRow;

const contentOf = (changes: Partial<MetaTasksContent>): MetaTasksContent => ({
  nextRoomId: null,
  showComingSoon: false,
  isEventComingSoon: false,
  roomConfig: {} as RoomRecord,
  ...changes,
});

test('the list shows what is done, lets the next tasks come, and only then takes taps', async () => {
  const { layout, _tasksRoot, _progressBar, _progressLabel } = list();
  const tasks = [
    row('sweep', { animateComplete: true, needDisappearAnim: true }),
    row('paint', { needAppearAnim: true }),
    row('later', { active: false }),
  ];
  const progress = { start: 0.25, startPercent: 25, end: 0.5, endPercent: 50 };
  layout.setContent(contentOf({ tasks, progress }));
  const taps: unknown[] = [];
  page.window.events.on(MetaTaskComponent.EVENT_CLICK, (data: unknown) => taps.push(data));
  const rows = _tasksRoot.children.map((child) => child.getComponent(MetaTaskComponent)!);
  const seen = () => _tasksRoot.children.map(({ active, opacity }: Node) => active && opacity);
  expect([seen(), _progressBar.width]).toEqual([[255, 0, false], 133]);

  layout.showTasks();
  await page.stage.play(0.8);
  rows[1].handleClick();
  expect([taps, (_progressLabel as TestLabel).text, _progressBar.width]).toEqual([[], '50%', 256]);
  // Rows follow each other by the page's own clock.
  await expect
    .poll(async () => {
      await page.stage.play(0.2);
      rows[1].handleClick();
      return taps.length;
    })
    .toBe(1);
  expect([seen(), taps]).toEqual([[false, 255, false], [{ task: 'paint' }]]);
});

test.each([
  ['alone', { active: false }, true],
  ['left when another one goes', { needDisappearAnim: true }, true],
  ['one of two', {}, false],
])('a task that is %s has the row that fits', (_, other, isAlone) => {
  const { layout, _tasksRoot } = list();
  layout.setContent(contentOf({ tasks: [row('sweep', other), row('paint')] }));
  expect(_tasksRoot.children.at(-1)!.name === 'only').toBe(isAlone);
});

test('a tap on a task that can be seen is kept until the list has come to rest', async () => {
  const { layout, _tasksRoot } = list();
  const tasks = [
    row('sweep', { animateComplete: true, needDisappearAnim: true }),
    row('paint'),
    row('plant', { needAppearAnim: true }),
  ];
  layout.setContent(contentOf({ tasks }));
  const taps: unknown[] = [];
  page.window.events.on(MetaTaskComponent.EVENT_CLICK, (data: unknown) => taps.push(data));
  layout.showTasks();
  for (const child of _tasksRoot.children) child.getComponent(MetaTaskComponent)!.handleTap();
  expect(taps).toEqual([]);
  await expect
    .poll(async () => {
      await page.stage.play(0.2);
      return taps;
    })
    .toEqual([{ task: 'paint' }]);
});

test.each<[string, Partial<MetaTasksContent>, string[], unknown[]]>([
  ['the next room', { nextRoomId: 4 }, ['', ''], [{ roomId: 4 }]],
  ['that there is none yet', { showComingSoon: true }, ['roomComingSoon', 'okay'], []],
  [
    'that an event is over',
    { showComingSoon: true, isEventComingSoon: true },
    ['dialog_ny_complete_1', 'okay'],
    [],
  ],
])('a finished room shows %s', (_, changes, words, images) => {
  const view = list();
  view.layout.setContent(contentOf(changes));
  const said = [view._goToNewRoomLabel, view._playNewRoomButtonLabel].map(({ text }) => text);
  expect([view._newRoomView.active, said, contentsOf(view._newRoomImageRoot)]).toEqual([true, words, images]);
  expect([view._progressBar.width, view._progressLabel.text]).toEqual([502, '100%']);
});

test('prizes that have been taken are not offered again', () => {
  const view = list();
  const rewards = [{ type: 2 as const, amount: 5 }];
  const roomConfig = { tasksReward: { percent50: rewards, allTasks: rewards } } as unknown as RoomRecord;
  view.layout.setContent(contentOf({ roomConfig, tasks: [], prizes: { first: false, second: true } }));
  expect([view._prize1.active, view._prize2.active]).toEqual([false, true]);
});

test('an unknown animation is a fault of the program', () => {
  const animate = () => make(MetaTaskComponent).createAnimation(9 as MetaTaskComponentAnimation);
  expect(animate).toThrow('Invalid animation type');
});
