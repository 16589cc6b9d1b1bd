import {
  definePrefab,
  globals,
  make,
  node,
  ProgressBar,
  Sprite,
  SpriteFrame,
  Texture,
  Widget,
} from '@quorvane/stage';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { GameFlags } from '#scripts/common/GameFlags';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { button, openLayout, part } from '../windows.fixture';
import { BattlePassMainWindowLayoutComponent } from './BattlePassMainWindowLayoutComponent';
import {
  BattlePassRewardComponent,
  type BattlePassRewardContent,
  BattlePassRewardStatus,
} from './BattlePassRewardComponent';
import { BattlePassRewardsComponent } from './BattlePassRewardsComponent';
import { BattlePassRewardsWindowLayoutComponent } from './BattlePassRewardsWindowLayoutComponent';
import { BattlePassTaskComponent } from './BattlePassTaskComponent';

const { Locked, Available, Earned, Received } = BattlePassRewardStatus;
const { EVENT_RECEIVE_EARNED, EVENT_RECEIVE_LOCKED } = BattlePassRewardComponent;

let page: ReturnType<typeof openLayout>;
let told: string[];
beforeEach(() => {
  const getMergeItemView = () => new SpriteFrame(new Texture(1, 1));
  page = openLayout({ metaHelper: { getMergeItemView } });
  told = [];
  page.window.events.on(EVENT_RECEIVE_EARNED, () => void told.push('earned'));
  page.window.events.on(EVENT_RECEIVE_LOCKED, () => void told.push('locked'));
});
afterEach(() => page.close());

const layoutFor = (maxItems: number) => ({ ...part, maxItems });
const crystals = (amount: number) => ({ type: resourcesEnum.crystal, amount });

function cell(content: Partial<BattlePassRewardContent>, resourceLayouts = [layoutFor(1)]) {
  const looks = { _lock: node(), _buttonView: node(), _check: node() };
  const reward = make(BattlePassRewardComponent, {
    ...looks,
    _resourcesLayoutRoot: node(),
    _receiveButton: button(),
  });
  page.show(reward, { resourceLayouts } as never);
  reward.setContent({
    rewards: [crystals(5)],
    status: Available,
    isExtra: false,
    index: 0,
    ...content,
  });
  const shown = Object.entries(looks).flatMap(([name, { active }]) => (active ? [name] : []));
  return { reward, shown, canTap: reward._receiveButton!.interactable };
}

test.each([
  ['locked offer the pass twice', { status: Locked, isExtra: true }, ['_lock'], true, ['locked', 'locked']],
  ['not yet earned do nothing', { status: Available }, [], false, []],
  ['earned take it once', { status: Earned }, ['_buttonView'], true, ['earned']],
  [
    'earned, but still shows its lock, take it once',
    { status: Earned, unlockIsAnimated: false },
    ['_lock'],
    true,
    ['earned'],
  ],
  ['received do nothing', { status: Received }, ['_check'], false, []],
])('two taps on a reward that is %s', (_, content, shown, canTap, events) => {
  const view = cell(content);
  view.reward.handleReceiveClick();
  view.reward.handleReceiveClick();
  expect([view.shown, view.canTap, told]).toEqual([shown, canTap, events]);
});

test('more rewards than any layout has room for cause an error', () => {
  const rewards = [1, 2, 3].map(crystals);
  expect(() => cell({ rewards }, [layoutFor(1)])).toThrow('No configured layout for 3 rewards');
  expect(() => cell({ rewards }, [layoutFor(1), layoutFor(4)])).not.toThrow();
});

test('the bar ends at the player’s level, and is full at the last level or without progress to show', () => {
  const rewards = {
    prefab: definePrefab(() => node({ width: 100, components: [make(BattlePassRewardsComponent)] })),
  };
  const [strip, marks, bar] = [node({ anchorX: 0 }), node(), node({ anchorX: 0 })];
  const track = node({ anchorX: 0, width: 500, children: [strip, marks, bar] });
  page.window.node.addChild(track);
  const widget = { node: bar, isValid: true, enabled: true, refresh: () => (bar.width = 500) };
  const layout = page.show(
    make(BattlePassRewardsWindowLayoutComponent, {
      _scrollLayout: strip,
      _delimiterNode: marks,
      _progressBarWidget: widget as never,
    }),
    { rewards, delimiter: part } as never,
  );
  let goal = 10;
  const barAt = (delimiterPosition?: number): number => {
    const levels = [0, 1, 2, 3, 4].map((level) => ({ level, maxLevel: level === 4, levelEarned: true }));
    const delimiter = { progress: { value: 3, goal } };
    const content = { rewards: levels, delimiter, delimiterPosition, hasBattlePass: true, pointers: false };
    layout.setContent(content as never);
    return bar.width;
  };
  expect([barAt(1), barAt(3), barAt(4), barAt(undefined)]).toEqual([200, 400, 500, 500]);
  barAt(1);
  expect(marks.children[0]!.active).toBe(true);
  // A pass without a goal follows another event, which shows the points itself. Only the mark is hidden.
  goal = 0;
  expect([barAt(1), marks.children[0]!.active]).toEqual([200, false]);
});

test.each([
  ['beside the names of the rows', true, 300],
  ['at the edge if the pass shows no names', false, 0],
])('for the owner of a pass, the levels begin %s', (_, pointers, left) => {
  const strip = { left: 300 };
  const layout = page.show(
    make(BattlePassRewardsWindowLayoutComponent, {
      _scrollLayout: node(),
      _staticPointersNode: node({ width: 300 }),
      _battlePassDependWidgets: [strip as never],
    }),
    { rewards: part, pointers: part } as never,
  );
  layout.setContent({ rewards: [], hasBattlePass: true, pointers } as never);
  expect(strip.left).toBe(left);
});

test.each([
  ['an item shows its picture and can be tapped', 'design-tool-3', true],
  ['no particular item cannot be tapped', '', false],
])('a task about %s', (_, entityType, isButton) => {
  const plate = button();
  const picture = make(Sprite);
  node({ active: false, components: [picture] });
  const task = make(BattlePassTaskComponent, { _entitySprite: picture });
  plate.node.attach(task);
  page.show(task).setContent({
    isComplete: false,
    currentCount: 1,
    neededCount: 5,
    description: '',
    descriptionFormatData: false,
    resource: false,
    entityType,
    hasBattlePass: false,
  });
  expect([plate.interactable, picture.node.active]).toEqual([isButton, isButton]);
  page.window.events.on(
    BattlePassTaskComponent.EVENT_ENTITY_INFO_CLICK,
    (item: string) => void told.push(item),
  );
  // The lesson about the pass asks for a tap on a task, and goes on in the same window.
  globals[GameFlags.DIALOG_IS_ACTIVE] = true;
  task.showEntityInfo();
  globals[GameFlags.DIALOG_IS_ACTIVE] = false;
  expect(told).toEqual([]);
  task.showEntityInfo();
  expect(told).toEqual(isButton ? [entityType] : []);
});

test('icon and label of the closed tab are dimmed', () => {
  const marks = {
    _rewardsTabIcon: node(),
    _rewardsTabLabel: node(),
    _tasksTabIcon: node(),
    _tasksTabLabel: node(),
  };
  const layout = page.show(make(BattlePassMainWindowLayoutComponent, marks));
  layout.setContent({ hasBattlePass: true, offerIsAvailable: false, activeTab: 'rewards' });
  expect(Object.values(marks).map(({ opacity }) => opacity)).toEqual([255, 255, 150, 150]);
});

test('the bar of the player’s level keeps its distance from the edge when it gets its length', () => {
  page.window.node.setSize(1000, 500);
  const bar = node({ width: 600, components: [make(Widget, { right: 30 })] });
  const parts = { _expBarNode: bar, _progressBar: make(ProgressBar) };
  const layout = page.show(make(BattlePassMainWindowLayoutComponent, parts));
  layout.node.setSize(1000, 500);
  layout.node.addChild(bar);
  bar.getComponent(Widget)!.refresh();
  layout.setContent({ hasBattlePass: true, offerIsAvailable: false, activeTab: 'rewards' });
  expect([bar.width, bar.x + bar.width / 2]).toEqual([400, 470]);
});
