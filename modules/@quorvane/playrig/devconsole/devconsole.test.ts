import { definePrefab, EditBox, findNode, Label, Layout, make, type Node, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  ActionInputCallbackDevConsoleCommand,
  CallbackDevConsoleCommand,
  CompositeDevConsoleCommand,
  DevConsole,
  DevConsoleComponent,
  DevConsoleItemComponent,
  DevConsoleLauncherComponent,
  type DevConsoleMenu,
  DevConsoleMenuGenerator,
  InputCallbackDevConsoleCommand,
} from '.';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const row = definePrefab(() =>
  node({ width: 400, height: 50, components: [make(Label), make(DevConsoleItemComponent)] }),
);

const panelPrefab = definePrefab(() => {
  const content = node({ name: 'content', width: 400, components: [make(Layout, { type: 'column' })] });
  const box = make(EditBox);
  const loader = node({ name: 'loader' });
  const parts = [content, node({ name: 'input', components: [box] }), loader];
  const panel = make(DevConsoleComponent, {
    _content: content,
    _itemPrefab: row,
    _editbox: box,
    _loader: loader,
  });
  return node({ name: 'panel', components: [panel], children: parts });
});

const panelNode = (): Node | null => findNode('Canvas/panel');
const panel = () => panelNode()!.getComponent(DevConsoleComponent)!;
const rows = () => panel()._content.children.map((row) => row.getComponent(Label)!.string);
const tap = async (title: string) => {
  stage.tap(panel()._content.children[rows().indexOf(title)]!);
  await stage.play(0.2);
};

async function open(menu: DevConsoleMenu, isAvailable = true) {
  const holder = node({ width: 50, height: 50 });
  const launcher = make(DevConsoleLauncherComponent, {
    _contentPrefab: panelPrefab,
    _buttonHolder: holder,
    _parent: stage.canvas,
    _buttonPrefab: definePrefab(() => node({ name: 'button', width: 50, height: 50 })),
  });
  stage.canvas.addChild(node({ components: [launcher], children: [holder] }));
  launcher.setDevConsole(new DevConsole({ getValue: <T>() => isAvailable as T }, menu));
  stage.tap(holder);
  // While the panel slides in, another tap has no effect.
  stage.tap(holder);
  await stage.play(0.5);
}

class Clock extends DevConsoleMenuGenerator {
  hour = 0;
  override generate(): DevConsoleMenu {
    return this.hour ? [{ title: `${this.hour} o'clock` }] : [];
  }
}

test('the button opens one panel, and there is no button where there is no console', async () => {
  await open([{ title: 'save' }], false);
  expect(panelNode()).toBeNull();
  await open([{ title: 'save' }]);
  expect(stage.canvas.children.filter(({ name }) => name === 'panel')).toHaveLength(1);
  expect(rows()).toEqual(['Save']);
  await Promise.all([panel().hide(), stage.play(0.3)]);
  expect(panelNode()).toBeNull();
});

test('menus open and close, an empty menu is hidden, and a generated menu is rebuilt each time', async () => {
  const clock = new Clock();
  await open({
    shop: { title: 'shop', items: { empty: { title: 'empty', items: [] }, note: { title: 'only a text' } } },
    clock: { title: 'clock', items: clock },
  });
  expect(rows()).toEqual(['Shop >']);
  clock.hour = 3;
  await tap('Shop >');
  // A menu begins with the row that leads back, in Russian, and an empty one.
  expect(rows()).toEqual(['< Назад', '', 'Only a text']);
  await tap('Only a text');
  await tap('< Назад');
  expect(rows()).toEqual(['Shop >', 'Clock >']);
  await tap('Clock >');
  expect(rows().at(-1)).toBe("3 o'clock");
});

test('a command gets the typed text, and its question rejects when the tester cancels', async () => {
  const heard = vi.fn();
  const run = vi.fn(async () => {});
  const after = new CallbackDevConsoleCommand({ callback: () => heard('after') });
  await open([
    {
      title: 'name',
      command: new InputCallbackDevConsoleCommand({ callback: (text) => heard(text), after }),
    },
    {
      title: 'act',
      command: new ActionInputCallbackDevConsoleCommand({
        actionManager: { run },
        action: 'dance' as never,
        options: { twice: true },
      }),
    },
  ]);
  const type = async (text: string) => {
    panel()._editbox.string = text;
    panel().onEditboxReturn();
    await stage.play(0.1);
  };
  await tap('Name');
  expect([panel()._content.active, panel()._editbox.node.active]).toEqual([false, true]);
  await type('Anna');
  expect([heard.mock.calls, panel()._content.active]).toEqual([[['Anna'], ['after']], true]);
  await tap('Act');
  await type('8');
  expect(run).toHaveBeenCalledWith('dance', { value: '8', twice: true });
  const asked = panel().showEditbox();
  panel().onEditboxCancel();
  await expect(asked).rejects.toBeUndefined();
});

test('the first failing command stops the ones after it', async () => {
  const heard: string[] = [];
  const say = (text: string, fails = false) =>
    new CallbackDevConsoleCommand({
      callback() {
        heard.push(text);
        if (fails) throw new Error(text);
      },
    });
  const commands = [say('a'), say('b', true), say('c')];
  await expect(new CompositeDevConsoleCommand({ commands }).execute()).rejects.toThrow('b');
  expect(heard).toEqual(['a', 'b']);
});
