import { definePrefab, make, type Node, node, Sprite, SpriteFrame, Texture } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { rooms } from '#scripts/configs/meta/rooms';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { itemViewMetaComponent } from '#scripts/legacy/components/meta/items/itemViewMetaComponent';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import type { TestLabel } from '../../components/helpers/kit.fixture';
import { button, contentsOf, label, openLayout, part } from '../windows.fixture';
import { MetaTaskComponent, type MetaTaskComponentAnimation } from './MetaTaskComponent';
import type { MetaTaskRow, MetaTasksContent } from './MetaTasksContent';
import { MetaTasksWindowLayoutComponent } from './MetaTasksWindowLayoutComponent';
import { RoomOwnerComponent } from './RoomOwnerComponent';
import { RoomThingComponent } from './RoomThingComponent';

const priceButton = {
  prefab: definePrefab(() => node({ components: [make(ExtendedButtonControlComponent)] })),
};

/** A row whose parts the tests can read. */
const task = {
  prefab: definePrefab(() => {
    const _taskButton = button();
    const fields = { _nameLabel: label(), _completeMark: node({ active: false }), _buttonRoot: node() };
    const _thing = make(RoomThingComponent);
    const row = make(MetaTaskComponent, { ...fields, _taskButton, _thing });
    return node({
      name: 'one of few',
      components: [row],
      children: [
        fields._nameLabel.node,
        fields._completeMark,
        fields._buttonRoot,
        _taskButton.node,
        node({ components: [_thing] }),
      ],
    });
  }),
  button: priceButton,
  completeButton: priceButton,
};

const rowCalled = (name: string) => ({
  ...task,
  prefab: definePrefab(() => node({ name, components: [make(MetaTaskComponent)] })),
});
const [onlyTask, oneOfMany] = [rowCalled('only'), rowCalled('one of many')];

const frame = new SpriteFrame(new Texture());
/** Returns a view of the item, with a card picture named after it. */
async function getItemView(_: number, itemId: number): Promise<Node> {
  if (itemId === LOST) throw new Error('No connection');
  const shop = node({ name: `item ${itemId}` });
  return node({ components: [make(itemViewMetaComponent, { shop })], children: [shop] });
}
/** The id of an item that can't be loaded. */
const LOST = 404;

let page: ReturnType<typeof openLayout>;
const loadedPortraits: object[] = [];
beforeEach(() => {
  loadedPortraits.length = 0;
  const loadAsset = async ({ options }: { options: object }) => {
    loadedPortraits.push(options);
    return frame;
  };
  vi.spyOn(metaHelper, 'getItemView').mockImplementation(getItemView);
  page = openLayout({
    metaHelper: { getMetaTaskIconView: (name: string) => name },
    AssetsManager: { loadAsset },
  });
});
afterEach(() => {
  vi.restoreAllMocks();
  page.close();
});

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
  return {
    ...fields,
    layout: page.show(layout, { task, onlyTask, oneOfMany, roomImage: part, resource: part }),
  };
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
  // The bar is 10 wide when it is empty, and 502 when it is full.
  expect([seen(), _progressBar.width]).toEqual([[255, 0], 133]);

  layout.showTasks();
  await page.stage.play(0.8);
  // Unlike `handleTap`, it ignores a tap that comes too early.
  rows[1].handleClick();
  expect([taps, (_progressLabel as TestLabel).text, _progressBar.width]).toEqual([[], '50%', 256]);
  // The delay between two rows is real time, which `play` doesn't speed up.
  await expect
    .poll(async () => {
      await page.stage.play(0.2);
      rows[1].handleClick();
      return taps.length;
    })
    .toBe(1);
  expect([seen(), taps]).toEqual([[false, 255], [{ task: 'paint' }]]);
});

test.each([
  ['alone', [{ active: false }], 'only'],
  ['left when another one goes', [{ needDisappearAnim: true }], 'only'],
  ['one of three', [{}, {}], 'one of few'],
  ['one of more than can be seen', [{}, {}, {}], 'one of many'],
])('a task that is %s gets the row made for that case', (_, others, name) => {
  const { layout, _tasksRoot } = list();
  layout.setContent(contentOf({ tasks: [...others.map((other) => row('sweep', other)), row('paint')] }));
  expect(_tasksRoot.children.at(-1)!.name).toBe(name);
});

/** The room's owner. `sign` is shown while he thinks of no item. */
function addOwner() {
  const [sign, place] = [node(), node()];
  const thing = make(RoomThingComponent, { _sign: sign });
  const face = make(Sprite);
  const owner = make(RoomOwnerComponent, { _face: face, _thing: thing });
  place.attach(thing);
  page.window.node.addChild(
    node({ components: [owner], children: [node({ components: [face] }), sign, place] }),
  );
  return { owner, face, sign, thought: () => place.children.map(({ name }) => name) };
}

/** Numbers of the owner's portraits. */
const [GLAD, WISHING] = [2, 3];
const wish = (itemId: number, showAccent: boolean, state = {}) =>
  ({ ...row('wish', state), showAccent, thing: { roomId: 1, itemId } }) as MetaTaskRow;

test.each([
  ['is glad of what he can have', [wish(1, false), wish(2, true)], GLAD, 'item 2'],
  ['wishes for what is too dear', [wish(1, false), wish(2, false)], WISHING, 'item 1'],
  ['forgets what he has got', [wish(1, true, { animateComplete: true }), wish(2, false)], WISHING, 'item 2'],
])('the owner of the room %s', async (_, tasks, index, thought) => {
  const view = list();
  const { owner, face, sign, thought: seen } = addOwner();
  view.layout._roomOwner = owner;
  view.layout.setContent(
    contentOf({ tasks, roomConfig: { configId: rooms.richladyGarden } as unknown as RoomRecord }),
  );
  await vi.waitFor(() => expect(seen()).toEqual([thought]));
  expect(loadedPortraits).toEqual([{ type: 'icon', character: dialogCharacters.Amber, index }]);
  expect([face.spriteFrame, sign.active]).toEqual([frame, false]);
});

test('at the last task the owner thinks of the door, not of the character who leads there', async () => {
  const { owner } = addOwner();
  const show = vi.spyOn(owner, 'show');
  const view = list();
  view.layout._roomOwner = owner;
  const closing = { ...row('lead on'), taskConfig: { name: 'openNewRoomTask', icon: 'characterDoravi' } };
  view.layout.setContent(contentOf({ tasks: [closing as MetaTaskRow] }));
  expect(show.mock.lastCall?.[2]).toEqual({ icon: 'transition_icon' });
});

test('a room with many tasks has rows and pictures only for those that are seen', async () => {
  const { layout, _tasksRoot } = list();
  layout.setContent(contentOf({ tasks: [wish(1, true), wish(2, true, { active: false }), wish(3, true)] }));
  expect(_tasksRoot.children).toHaveLength(2);
  expect(vi.mocked(metaHelper.getItemView).mock.calls.map(([, itemId]) => itemId)).toEqual([1, 3]);
});

test('the sign of a task is shown when the picture of its item can’t be loaded', async () => {
  const complaint = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { owner, sign, thought } = addOwner();
  const showing = owner._thing!.show({ roomId: 1, itemId: LOST });
  expect(sign.active).toBe(false);
  await showing;
  expect([sign.active, thought(), complaint.mock.calls.length]).toEqual([true, [], 1]);
});

test('a tap on a task that is visible and not done is kept until the list has come to rest', async () => {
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

const [yard, party, courtyard] = [rooms.officeFrontYard, rooms.gardenParty, rooms.christmasCourtyard];
const soon = { showComingSoon: true };
const ofEvent = { showComingSoon: true, isEventComingSoon: true };
test.each<[string, number, Partial<MetaTasksContent>, string[], number]>([
  [
    'the next room',
    yard,
    { nextRoomId: party },
    ['goToNewRoom officeFrontYardFull gardenPartyFull', ''],
    party,
  ],
  ['that there is none yet', yard, soon, ['roomComingSoon', 'okay'], yard],
  ['that it is complete, if it belongs to an event', party, ofEvent, ['roomComplete', 'okay'], party],
  ['a line of its own at Christmas', courtyard, ofEvent, ['dialog_ny_complete_1', 'okay'], courtyard],
])('a finished room shows %s', (_, configId, changes, words, roomId) => {
  vi.spyOn(languageHelper, 'get').mockImplementation((key: string) => key as never);
  const view = list();
  view.layout.setContent(contentOf({ ...changes, roomConfig: { configId } as unknown as RoomRecord }));
  const said = [view._goToNewRoomLabel, view._playNewRoomButtonLabel].map(({ text }) => text);
  expect([view._newRoomView.active, said, contentsOf(view._newRoomImageRoot)]).toEqual([
    true,
    words,
    [{ roomId }],
  ]);
  expect([view._progressBar.width, view._progressLabel.text]).toEqual([502, '100%']);
});

test('prizes that have been taken are not offered again', () => {
  const view = list();
  const rewards = [{ type: 2 as const, amount: 5 }];
  const roomConfig = { tasksReward: { percent50: rewards, allTasks: rewards } } as unknown as RoomRecord;
  view.layout.setContent(contentOf({ roomConfig, tasks: [], prizes: { first: false, second: true } }));
  expect([view._prize1.active, view._prize2.active]).toEqual([false, true]);
});

test('an unknown type of animation throws an error', () => {
  const animate = () => make(MetaTaskComponent).createAnimation(9 as MetaTaskComponentAnimation);
  expect(animate).toThrow('Invalid animation type');
});
