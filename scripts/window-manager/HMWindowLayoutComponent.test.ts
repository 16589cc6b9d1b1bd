import { ButtonControlComponent, WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { definePrefab, make, type Node, node } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { HoldersMapComponent, HoldersMapComponentHoler } from '#scripts/meta/components/HoldersMapComponent';
import { HoldersSetComponent } from '#scripts/meta/components/HoldersSetComponent';
import { createTestScene, TestLabel } from '#scripts/meta/components/helpers/kit.fixture';
import { TargetComponent } from '#scripts/meta/components/TargetComponent';
import { HMWindowLayoutComponent, HMWindowLayoutComponentHolder } from './HMWindowLayoutComponent';

let kit: ReturnType<typeof createTestScene>;
beforeEach(() => {
  kit = createTestScene();
});
afterEach(() => kit.close());

class Card extends WindowLayoutComponent {
  content: unknown = 'nothing';
  override setContent(content: unknown): void {
    this.content = content;
  }
}
const card = { prefab: definePrefab(() => node({ components: [make(Card)] })) };
const button = {
  prefab: definePrefab(() => node({ width: 50, height: 20, components: [make(ButtonControlComponent)] })),
};

/**
 * Returns a layout with the places "cards", "buttons", "title" and "note"; only the latter two hold a label.
 */
function aLayout(): { layout: HMWindowLayoutComponent; places: Record<string, Node> } {
  const places = Object.fromEntries(
    ['cards', 'buttons', 'title', 'note'].map((name) => [name, node({ name })]),
  );
  for (const name of ['title', 'note']) places[name]!.attach(new TestLabel());
  const layout = make(HMWindowLayoutComponent, {
    // Of two holders with the same key the second one counts. Those without a key or a node are ignored.
    _holders: [
      new HMWindowLayoutComponentHolder('cards', node({ name: 'replaced' })),
      ...Object.entries(places).map(([key, place]) => new HMWindowLayoutComponentHolder(key, place)),
      new HMWindowLayoutComponentHolder('', node()),
      new HMWindowLayoutComponentHolder('empty'),
    ],
  });
  kit.add(layout, ...Object.values(places));
  return { layout, places };
}
const contents = (layout: HMWindowLayoutComponent): unknown[] =>
  layout.getItems<Card>('cards').map(({ content }) => content);

describe('a layout with named places', () => {
  it('fills them as its options say, and passes on the events of its buttons', async () => {
    const { layout, places } = aLayout();
    const window = make(WindowComponent);
    kit.add(window);
    layout.window = window;
    layout.initialize({
      layouts: { cards: [card, card], title: card },
      controls: { buttons: { ...button, events: { click: 'buy' } }, title: button },
      labels: { title: ['yourStars', 3], note: 'okay' },
      activity: { note: false },
    });
    // A place grows to the width of its control.
    expect([places['cards']!.children.length, places['buttons']!.width]).toEqual([2, 50]);
    expect(layout.getItem('cards', 1)).toBe(layout.getItems('cards')[1]);
    // If a place has several items, the layout comes first.
    expect(layout.getItem('title')).toBeInstanceOf(Card);
    expect(layout.getItem<TestLabel>('note').text).toBe('okay');
    expect(places['title']!.getComponent(TestLabel)!.text).toBe('yourStars 3');
    expect(places['note']!.active).toBe(false);
    const bought = vi.fn();
    window.events.on('buy', bought);
    await layout.getItem<ButtonControlComponent>('buttons').events.emit('click', 7);
    expect(bought).toHaveBeenCalledWith(7);
  });

  it('creates `contentLayouts` with the first content, and reuses them for later content', () => {
    const { layout } = aLayout();
    layout.initialize({ contentLayouts: { cards: card, title: card }, labels: { note: ['left', 1] } });
    layout.setContent({ layouts: { cards: false } });
    expect(() => layout.getItems('cards')).toThrow('No items with key cards');
    // An empty text key stands for the one from before.
    layout.setContent({ layouts: { cards: ['a', 'b'], title: 'c' }, labels: { note: ['', 2] } });
    layout.setContent({ layouts: { cards: ['d'] }, activity: { note: false } });
    expect([contents(layout), layout.getItem<Card>('title').content]).toEqual([['d', 'b'], 'c']);
    expect(layout.getItem<TestLabel>('note').text).toBe('left 2');
    expect(layout.getHolder('note').active).toBe(false);
  });

  it('throws errors that say what is wrong with its options or its content', () => {
    const { layout } = aLayout();
    expect(() => layout.initialize({ layouts: { empty: card } })).toThrow('No holder with key empty');
    const { layout: other } = aLayout();
    expect(() => other.initialize({ labels: { cards: 'okay' } })).toThrow(
      'No LanguageTranslator for label cards',
    );
    const { layout: whole } = aLayout();
    whole.initialize({ layouts: { cards: [card], title: card }, contentLayouts: { note: card } });
    whole.setContent({ layouts: { note: [] } });
    const faults: [act: () => unknown, message: string][] = [
      [() => whole.setContent({ layouts: { cards: 'x' } }), 'Trying to set single content to layout array'],
      [() => whole.setContent({ layouts: { title: [] } }), 'Trying to set content array to single layout'],
      [() => whole.setContent({ layouts: { buttons: 'x' } }), 'No layout for set content buttons'],
      [() => whole.setContent({ labels: { note: 'okay' } }), 'No label for set content note'],
      [() => whole.getItem('cards'), 'Item with key cards is not single. Use getItems to get array.'],
      [() => whole.getItem('buttons'), 'No item with key buttons'],
      [() => whole.getItem('note', 0), 'No item with key note by index 0'],
      [() => whole.getItems('title'), 'Item with key title is single'],
    ];
    for (const [act, message] of faults) expect(act).toThrow(message);
  });
});

it('places take prefabs by name or by number, and targets are found by name', () => {
  const [left, right] = [node(), node()];
  const byName = kit.add(
    make(HoldersMapComponent, {
      _holders: [new HoldersMapComponentHoler('left', left), new HoldersMapComponentHoler('right', right)],
    }),
    left,
    right,
  );
  const window = kit.add(make(WindowComponent));
  byName.instantiateItems({ right: { ...card, colour: 'red' }, nowhere: card }, window);
  const made = right.children[0]!.getComponent(Card)!;
  expect([left.children.length, made.window, made.getOptions()['colour']]).toEqual([0, window, 'red']);
  const byNumber = kit.add(make(HoldersSetComponent, { _holders: [left, right] }));
  // There is no place for the third one. The right place keeps what it has.
  byNumber.instantiateItems([null, card, card]);
  expect([left.children.length, right.children.length]).toEqual([0, 2]);

  const targets = kit.add(new TargetComponent());
  targets.addHolder('buy', left);
  targets.addHolder('buy', right);
  // Here, the first of two nodes with the same name counts.
  expect([targets.getHolder('buy'), targets.getHolder('sell')]).toEqual([left, null]);
});
