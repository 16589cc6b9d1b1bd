import { definePrefab, make, type Node, node, Sprite } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { TestLabel } from '../../components/helpers/kit.fixture';
import { contentsOf, label, openLayout, part } from '../windows.fixture';
import { HeaderWindowLayoutComponent } from './HeaderWindowLayoutComponent';
import { HoldersSetWindowLayoutComponent } from './HoldersSetWindowLayoutComponent';
import { StarsWindowLayoutComponent } from './StarsWindowLayoutComponent';
import { TabButtonComponent } from './TabButtonComponent';
import { TabsDropdownComponent } from './TabsDropdownComponent';
import { TabsWindowLayoutComponent } from './TabsWindowLayoutComponent';

let page: ReturnType<typeof openLayout>;
beforeEach(() => {
  page = openLayout();
});
afterEach(() => page.close());

// A header passes a key on to its label, and the test's label shows it as it is.
test.each([
  ['a key', { title: 'tasks' }, 'tasks'],
  ['a text', { title: 'Anna' }, 'Anna'],
  ['a key with a value', { title: 'tasks', formatData: 5 }, 'tasks 5'],
  ['nothing', {}, ''],
])('a header shows %s', (_, options, shown) => {
  const _title = label();
  page.show(make(HeaderWindowLayoutComponent, { _title }), options);
  expect(_title.text).toBe(shown);
});

test('items without a place are left out; two full stars are shown, and the empty ones stay as they are', () => {
  const _holders = [node(), node()];
  const set = page.show(make(HoldersSetWindowLayoutComponent, { _holders }), { item: part });
  set.setContent({ items: ['a', 'b', 'too many'] });
  expect([_holders.map(contentsOf), set.getItems().length]).toEqual([[['a'], ['b']], 2]);

  const [_fullStars, _emptyStars] = [
    [node(), node(), node()],
    [node(), node()],
  ];
  const stars = make(StarsWindowLayoutComponent, { _fullStars, _emptyStars });
  page.show(stars, { type: 'full', count: 2 });
  const lit = (nodes: readonly Node[]) => nodes.map(({ active }) => active);
  expect([lit(_fullStars), lit(_emptyStars)]).toEqual([
    [true, true, false],
    [true, true],
  ]);
});

const tabButton = {
  prefab: definePrefab(() => {
    const _label = label();
    const _backgroundSprite = make(Sprite);
    const tab = make(TabButtonComponent, { _label, _backgroundSprite });
    return node({ height: 80, components: [_backgroundSprite, tab], children: [_label.node] });
  }),
};

function tabs(options: object, dropdown: TabsDropdownComponent | null = null) {
  const _tabButtonsRoot = node({ components: dropdown ? [dropdown] : [] });
  const _tabContentRoot = node();
  const layout = make(TabsWindowLayoutComponent, { _tabButtonsRoot, _tabContentRoot });
  page.show(layout, { tabButton, ...options });
  // Read now, because the dropdown reorders the buttons once they are in the scene.
  const buttons = _tabButtonsRoot.getComponentsInChildren(TabButtonComponent);
  page.window.node.addChild(_tabButtonsRoot).addChild(_tabContentRoot);
  return {
    layout,
    buttons,
    names: () => buttons.map((each) => (each._label as TestLabel).text),
    open: () => buttons.flatMap(({ toggled }, index) => (toggled ? [index] : [])),
    pages: () =>
      _tabContentRoot.children.map((child) => [child.active, ...contentsOf({ children: [child] })]),
  };
}

const three = {
  friends: { button: { label: 'Friends' }, content: part },
  mail: { button: { label: 'Mail' }, content: part },
  // A key: the tabs look up its text, "To Do".
  tasks: { button: { label: 'tasks' }, content: part },
};
const contents = { tabs: { friends: 1, mail: 2, tasks: 3 } };

test('only the page of the open tab is visible', async () => {
  const view = tabs({ tabs: three, defaultActiveTab: 'mail' });
  view.layout.setContent(contents);
  expect([view.names(), view.open()]).toEqual([['Friends', 'Mail', 'To Do'], [1]]);
  expect(view.pages()).toEqual([
    [false, 1],
    [true, 2],
    [false, 3],
  ]);
  view.buttons[2].handleClick();
  await page.stage.play(0.1);
  expect(view.open()).toEqual([2]);
});

test('tabs can come with the content, and a page is only created when its tab is opened', async () => {
  const view = tabs({ tabsLazyInstantiate: true, tabTemplate: { content: part } });
  const own = { one: { button: { label: 'A' } }, two: { button: { label: 'B' } } };
  view.layout.setContent({ tabs: { one: 1, two: 2 }, options: { tabs: own, defaultActiveTab: 'two' } });
  expect(view.pages()).toEqual([[true, 2]]);
});

test('a tap unfolds the list of tabs, and a tap on another tab opens it and folds the list', async () => {
  const dropdown = make(TabsDropdownComponent, { _spacing: 20, _duration: 0.1 });
  const view = tabs({ tabs: three, defaultActiveTab: 'mail' }, dropdown);
  view.layout.setContent(contents);
  // `+ 0` turns -0 into 0.
  const places = () => view.buttons.map(({ node }) => [Math.round(node.y) + 0, node.opacity]);
  expect(places()).toEqual([
    [0, 0],
    [0, 255],
    [0, 0],
  ]);
  view.buttons[1].handleClick();
  // The list is still unfolding, so the second tap does nothing.
  await page.stage.play(0.05);
  view.buttons[0].handleClick();
  await page.stage.play(1);
  expect([dropdown.isExpanded(), view.open(), places()]).toEqual([
    true,
    [1],
    [
      [0, 255],
      [-100, 255],
      [-200, 255],
    ],
  ]);
  view.buttons[0].handleClick();
  await page.stage.play(1);
  expect([dropdown.isExpanded(), view.open(), places()]).toEqual([
    false,
    [0],
    [
      [0, 255],
      [0, 0],
      [0, 0],
    ],
  ]);
});
