import { Inject } from '@quorvane/corebits';
import {
  definePrefab,
  Label,
  Layout,
  make,
  type Node,
  node,
  type Prefab,
  view,
  Widget,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { I18N } from '../../i18n';
import { ButtonControlComponent } from '../controls';
import { KeyNode } from '../key-node';
import { FullscreenWindowComponent } from './FullscreenWindowComponent';
import { ContentWindowLayoutComponent, FooterWindowLayoutComponent, WindowLayoutComponent } from './layouts';
import { WindowComponent } from './WindowComponent';
import { WindowLayoutHolder, WindowLayoutHolderType } from './WindowLayoutHolder';
import type { LayoutOptions } from './WindowOptions';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => {
  vi.restoreAllMocks();
  stage.destroy();
});

class Page extends WindowLayoutComponent {
  content: unknown = null;
  override setContent(content: unknown): void {
    this.content = content;
  }
  add = (parent: Node, config: LayoutOptions, content?: unknown, index?: number): Page =>
    this._instantiateLayout<Page>(parent, config, content, index);
  replace = (parent: Node, config: LayoutOptions, content: unknown, old: Node): Page =>
    this._replaceLayout<Page>(parent, config, content, old);
}

const page = definePrefab(() => {
  const place = node({ name: 'place' });
  const ribbon = node({ name: 'ribbon' });
  const layout = make(Page, {
    _hasSubLayout: true,
    _subLayout: place,
    _nodes: [new KeyNode('ribbon', ribbon)],
  });
  return node({ name: 'page', width: 10, components: [layout], children: [place, ribbon] });
});
const footer = definePrefab(() => {
  const holder = node({ components: [make(Layout, { type: 'row', paddingLeft: 1, paddingRight: 2 })] });
  return node({
    components: [make(FooterWindowLayoutComponent, { _controlHolder: holder })],
    children: [holder],
  });
});
const button: Prefab = definePrefab(() =>
  node({ width: 100, height: 40, components: [make(ButtonControlComponent)] }),
);

function aWindow(): { window: WindowComponent; body: Node; close: Node } {
  const body = node({ name: 'body' });
  const close = node({ name: 'close', active: false });
  const window = make(WindowComponent, {
    _hasButtonClose: true,
    _buttonClose: close,
    _layoutHolders: [
      new WindowLayoutHolder('content', body),
      new WindowLayoutHolder('footer', node()),
      new WindowLayoutHolder('inner', null, WindowLayoutHolderType.SubLayout, 'content'),
      new WindowLayoutHolder('lost', null, WindowLayoutHolderType.SubLayout, 'footer'),
    ],
  });
  stage.canvas.addChild(node({ width: 50, height: 60, components: [window], children: [body, close] }));
  return { window, body, close };
}

describe('a window', () => {
  it('takes its options, puts its layouts into their places, and warns if a place or a layout is missing', () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { window, body, close } = aWindow();
    window.initialize('shop', {
      width: 500,
      anchor: { x: 0, y: 1 },
      buttonClose: true,
      layouts: {
        content: { prefab: page, nodes: { ribbon: false } },
        inner: { prefab: page },
        lost: { prefab: page },
        nowhere: { prefab: page },
        blank: { prefab: definePrefab(() => node()) },
        footer: { active: false },
      },
    });
    expect([window.node.size, window.node.anchorY, close.active]).toEqual([
      { width: 500, height: 60 },
      1,
      true,
    ]);
    expect(body.find('page/place/page')).toBe(window.getLayout('inner')?.node);
    expect(body.find('page/ribbon')?.active).toBe(false);
    expect(window._layoutHolders[1].node?.active).toBe(false);
    expect(window.getLayout('content', FooterWindowLayoutComponent)).toBeNull();
    expect(warn.mock.calls.flat()).toEqual([
      'Not found subLayout by key: lost',
      'Not found layout holder by key: nowhere',
      expect.stringContaining('Not found WindowLayoutComponent in prefab: '),
    ]);
  });

  it('grows to its full scale, also when it was stored inactive, and plays its sounds once', async () => {
    const window = make(WindowComponent);
    const root = node({ scale: 0.8, active: false, components: [window] });
    const play = vi.fn();
    window.initialize('a', { audio: { open: 'opened', close: 'closed' }, audioEffectsPlayer: { play } });
    stage.canvas.addChild(root);
    window.show();
    expect([root.active, root.scale, root.opacity]).toEqual([true, 0, 0]);
    await stage.play(0.5);
    window.show();
    expect([root.scale, root.opacity, window.isShowed]).toEqual([0.8, 255, true]);
    window.hide();
    await stage.play(0.5);
    window.hide();
    expect([root.active, window.isShowed]).toEqual([false, false]);
    expect(play.mock.calls).toEqual([['opened'], ['closed']]);
  });

  it('can be closed by a tap beside it only while it is shown and allows it', async () => {
    const { window } = aWindow();
    const onClose = vi.fn();
    window.events.on(WindowComponent.EVENT_CLOSE, onClose);
    window.setOuterClose(true);
    await window.emitOuterClose();
    expect(onClose).not.toHaveBeenCalled();
    void window.show();
    await stage.play(0.5);
    await window.emitOuterClose();
    window.setOuterClose(false);
    await window.emitOuterClose();
    expect(onClose).toHaveBeenCalledTimes(1);
  });
});

describe('a full-screen window', () => {
  it('has the size of the screen, also after the phone is turned, and aligns its body', async () => {
    const widget = make(Widget, { verticalCenter: 10 });
    const body = node({ width: 100, height: 100, components: [widget] });
    const window = make(FullscreenWindowComponent, { _bodyWidget: widget });
    node({ components: [window], children: [body] });
    window.initialize('a', { align: 'top' });
    stage.canvas.addChild(window.node);
    expect(window.node.size).toEqual({ width: 1920, height: 1080 });
    view.setFrame(1080, 1920);
    expect(window.node.size).toEqual(view.visibleSize);
    window.updateTemplate();
    expect([body.anchorY, body.y, widget.verticalCenter]).toEqual([1, view.visibleSize.height / 2, null]);
    window.show();
    await stage.play(0.2);
    expect(window.node.opacity).toBe(255);
    window.hide();
    await stage.play(0.2);
    expect(window.node.active).toBe(false);
  });
});

describe('a layout', () => {
  it('merges the options of several calls, accepts only records, and leaves its content to subclasses', () => {
    const layout = make(WindowLayoutComponent);
    layout.initialize({ title: { key: 'a', size: 1 }, list: [1, 2] });
    layout.initialize({ title: { size: 2 }, list: [3] });
    expect(layout.getOptions()).toEqual({ title: { key: 'a', size: 2 }, list: [3] });
    expect(() => layout.initialize([] as never)).toThrow('is not an Option Object');
    expect(() => layout.setContent({})).toThrow('Method not implemented');
  });

  it('creates other layouts, and replaces one without changing the order', () => {
    const { window } = aWindow();
    window.initialize('a', { layouts: { content: { prefab: page } } });
    const outer = window.getLayout('content', Page)!;
    const row = node({ components: [make(Layout, { type: 'row' })] });
    stage.canvas.addChild(row);
    const [first, second] = ['first', 'second'].map((content) => outer.add(row, { prefab: page }, content));
    expect([first.window, first.content]).toEqual([window, 'first']);
    const third = outer.replace(row, { prefab: page }, 'third', first.node);
    expect(row.children).toEqual([third.node, second.node]);
    stage.advance(0);
    expect([second.node.x - third.node.x, row.getComponent(Layout)?.enabled]).toEqual([10, true]);
    // A button is no layout. The row must be arranged all the same.
    expect(() => outer.replace(row, { prefab: button }, null, second.node)).toThrow();
    expect(row.getComponent(Layout)?.enabled).toBe(true);
  });
});

test('a text comes from the options of its layout, in the language of the game, and then from its content', () => {
  const i18n = new I18N({ fallbackLanguage: 'en' });
  i18n.registerLanguage('en', { three: 'Three' });
  Inject.setRegistry({ getInject: () => i18n });
  const amount = node({ components: [make(Label)] });
  const layout = make(ContentWindowLayoutComponent, { _parts: [new KeyNode('amount', amount)] });
  stage.canvas.addChild(node({ components: [layout], children: [amount] }));
  layout.initialize({ amount: 'three' });
  expect(amount.getComponent(Label)?.string).toBe('Three');
  layout.setContent({});
  layout.setContent({ amount: '×7' });
  expect(amount.getComponent(Label)?.string).toBe('×7');
  Inject.setRegistry(null);
});

describe('a footer', () => {
  it('makes its controls, passes their events to the window, and folds up when it is hidden', async () => {
    const { window } = aWindow();
    window.initialize('a', {
      layouts: {
        footer: {
          prefab: footer,
          spacing: 0,
          padding: { left: 7 },
          controls: {
            okay: { prefab: button, events: { click: WindowComponent.EVENT_CLOSE } },
            more: { prefab: button, width: 150, active: false },
          },
        },
      },
    });
    const layout = window.getLayout('footer', FooterWindowLayoutComponent)!;
    const holder = layout._controlHolder!;
    expect(holder.getComponent(Layout)).toMatchObject({ spacingX: 0, paddingLeft: 7, paddingRight: 2 });
    // As large as the largest control.
    expect(holder.size).toEqual({ width: 150, height: 40 });

    const onClose = vi.fn();
    window.events.on(WindowComponent.EVENT_CLOSE, onClose);
    await layout.getControl('okay')!.events.emit('click', 'x');
    expect(onClose).toHaveBeenCalledWith('x');

    layout.toggleControl('more', true);
    layout.toggleControl('unknown', true);
    expect(layout.getControl('more')!.node.active).toBe(true);
    layout.hide();
    expect([layout.node.scaleX, layout.node.scaleY]).toEqual([1, 0]);
  });
});
