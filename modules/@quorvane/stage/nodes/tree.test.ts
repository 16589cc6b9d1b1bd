import { expect, test } from 'vitest';
import { NodeEvent } from '../events';
import { createStage } from '../testing';
import { Component, cloneNode, component, findNode, make, Node, node, record } from '.';

const names = (parent: Node) => parent.children.map((child) => child.name).join(' ');

test('children are sorted by zIndex; ties keep their order and newcomers come last', () => {
  const parent = node({ children: ['a', 'b', 'c'].map((name) => node({ name })) });
  const [a, b] = parent.children;
  parent.addChild(node({ name: 'low' }), -30000).addChild(node({ name: 'high' }), 30000);
  expect(names(parent)).toBe('low a b c high');
  a.zIndex = 5;
  b.zIndex = 5;
  expect(names(parent)).toBe('low c a b high');
  b.siblingIndex = 0; // as far down as its zIndex allows
  expect([names(parent), b.siblingIndex]).toEqual(['low c b a high', 2]);
  parent.insertChild(node({ name: 'new' }), 1);
  expect(names(parent)).toBe('low new c b a high');
});

test('children can be removed while a loop goes over them', () => {
  const parent = node({ children: [node(), node(), node()] });
  for (const child of parent.children) child.removeFromParent();
  expect(parent.children).toHaveLength(0);
});

test('a node emits events for changes of its children, and cannot move into its own descendant', () => {
  const [parent, child] = [new Node('parent'), new Node('child')];
  const heard: string[] = [];
  for (const key of [NodeEvent.CHILD_ADDED, NodeEvent.CHILD_REMOVED, NodeEvent.CHILDREN_REORDERED]) {
    parent.on(key, (node: Node) => heard.push(`${key} ${node.name}`));
  }
  parent.addChild(child).addChild(new Node('other'));
  child.zIndex = 1;
  child.removeFromParent();
  expect(heard).toEqual([
    'child-added child',
    'child-added other',
    'children-reordered child',
    'child-removed child',
  ]);
  parent.addChild(child);
  expect(() => child.addChild(parent)).toThrow('Cannot move "parent" into itself');
});

class Base extends Component {}
@component('Named')
class Special extends Base {}

test('nodes and components are found below a node, inactive ones too', () => {
  const stage = createStage();
  const inner = node({ name: 'inner', components: [make(Special)] });
  const tree = node({
    name: 'tree',
    children: [
      // Another node with the same name on the way must not end the search.
      node({ name: 'branch' }),
      node({ name: 'branch', active: false, children: [inner] }),
      node({ components: [make(Base)] }),
    ],
  });
  stage.canvas.addChild(tree);
  expect(findNode('Canvas/tree/branch/inner')).toBe(inner);
  expect([findNode('Canvas/tree/inner'), tree.find('branch/none')]).toEqual([null, null]);
  expect(tree.getComponentInChildren(Base)).toBeInstanceOf(Special);
  expect(tree.getComponentsInChildren(Base)).toHaveLength(2);
  expect([inner.getComponent('Named')?.node, inner.getComponent('Unknown')]).toEqual([inner, null]);
  stage.destroy();
});

test('references within a copied tree point into the copy; other nodes and assets are shared', () => {
  @record
  class Link {
    constructor(public to: Node | null = null) {}
  }
  class Asset {}
  class Card extends Component {
    title = '';
    picture: Asset | null = null;
    links: Link[] = [];
    byName = new Map<string, Component>();
    outside: Node | null = null;
    onClick = () => this.title;
    #opened = 0;
    override onLoad() {
      this.#opened++;
      this.title += this.#opened;
    }
  }
  const stage = createStage();
  const icon = node({ name: 'icon', x: 7, active: false });
  const picture = new Asset();
  const card = make(Card, { title: 'tea', picture, links: [new Link(icon)], outside: stage.canvas });
  card.byName.set('self', card);
  const original = node({ name: 'card', zIndex: 3, components: [card], children: [icon] });
  stage.canvas.addChild(original);
  original.on('ping', () => expect.unreachable());

  const copy = cloneNode(original);
  copy.emit('ping');
  const twin = copy.getComponent(Card)!;
  expect([copy.parent, copy.zIndex, copy.child('icon')!.x, copy.child('icon')!.active]).toEqual([
    null,
    3,
    7,
    false,
  ]);
  expect(twin.links[0]).toBeInstanceOf(Link);
  expect(twin.links[0].to).toBe(copy.child('icon'));
  expect(twin.byName.get('self')).toBe(twin);
  expect([twin.picture, twin.outside]).toEqual([picture, stage.canvas]);
  twin.title = 'coffee';
  expect([twin.onClick(), card.links[0].to]).toEqual(['coffee', icon]);
  stage.canvas.addChild(copy); // runs the copy's own `onLoad`
  expect([card.title, twin.title]).toEqual(['tea1', 'coffee1']);
  stage.destroy();
});

test('an object that a component makes for itself is not shared with its copy', () => {
  class Bell {
    rung = 0;
  }
  class Holder extends Component {
    bell = new Bell();
  }
  const holder = make(Holder);
  const twin = cloneNode(node({ components: [holder] })).getComponent(Holder)!;
  holder.bell.rung++;
  expect(twin.bell.rung).toBe(0);
});
