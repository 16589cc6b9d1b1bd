import { errorHook, make, type Node, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { WindowComponent } from '../window-manager';
import { BackdropController } from './BackdropController';
import { BackdropManager } from './BackdropManager';

let stage: TestStage;
let layer: BackdropController;
let manager: BackdropManager;
let emitted: string[];

beforeEach(() => {
  stage = createStage();
  layer = make(BackdropController);
  stage.canvas.addChild(node({ components: [layer] }));
  manager = new BackdropManager({ party: { backdrop: { opacity: 20 } } });
  manager.setController(layer);
  emitted = [];
  for (const name of ['SHOW', 'SHOWN', 'HIDE', 'HIDDEN'] as const) {
    manager.on(BackdropManager[`EVENT_${name}`], () => emitted.push(name));
  }
});
afterEach(() => stage.destroy());

/** Creates two nodes side by side, each with a child that logs its touch events. */
function twoNodes(): { left: Node; right: Node; heard: string[] } {
  const heard: string[] = [];
  const [left, right] = [-300, 300].map((x) => {
    const child = node({ name: `child${x}`, width: 50, height: 50 });
    for (const kind of ['touch-start', 'touch-end', 'touch-cancel']) {
      child.on(kind, () => heard.push(`${x < 0 ? 'left' : 'right'} ${kind}`));
    }
    const parent = node({ x, width: 100, height: 100, children: [child] });
    stage.canvas.addChild(parent);
    return parent;
  });
  return { left, right, heard };
}

/** The layer's usual opacity of 75 percent, from 0 to 255. */
const USUAL = 191;
/** The 20 percent of the window "party". */
const LIGHT = 51;
/** Whether the layer blocks touches, and how dark it is. */
const dimmed = (): unknown[] => [layer.node.active, layer.node.opacity];

describe('showing and hiding', () => {
  it('the backdrop disappears only when its last user hides it', async () => {
    manager.show();
    manager.show();
    await stage.play(0.2);
    expect([dimmed(), layer.node.size]).toEqual([[true, USUAL], stage.canvas.size]);
    manager.hide();
    await stage.play(0.2);
    expect(dimmed()).toEqual([true, USUAL]);
    manager.hide();
    await stage.play(0.2);
    expect([dimmed(), emitted]).toEqual([
      [false, 0],
      ['SHOW', 'SHOWN', 'HIDE', 'HIDDEN'],
    ]);
    // One `hide` too many is harmless, but emits its events.
    await manager.hide();
    expect(emitted.slice(4)).toEqual(['HIDE', 'HIDDEN']);
  });

  it.each([0, 0.03, 0.2])(
    'hiding the backdrop %s seconds after `show` was called clears the screen, and both calls end',
    async (seconds) => {
      let ended = 0;
      const showing = manager.show(0.1);
      if (seconds) await stage.play(seconds);
      const hiding = manager.hide(0);
      for (const done of [showing, hiding]) done.then(() => ended++);
      await stage.play(0.3);
      expect([ended, dimmed()]).toEqual([2, [false, 0]]);
      // Enabled alone, the backdrop blocks touches but stays invisible.
      manager.enable();
      await stage.play(0.3);
      expect(dimmed()).toEqual([true, 0]);
    },
  );

  it('a faulty listener does not leave the screen dark', async () => {
    const faults: unknown[] = [];
    const forget = errorHook.on((error) => faults.push(error));
    const fail = (): never => {
      throw new Error('no');
    };
    manager.on(BackdropManager.EVENT_SHOW, fail);
    manager.on(BackdropManager.EVENT_HIDE, fail);
    manager.show();
    await stage.play(0.2);
    expect(dimmed()).toEqual([true, USUAL]);
    manager.hide();
    await stage.play(0.2);
    expect([dimmed(), faults.length]).toEqual([[false, 0], 2]);
    forget();
  });

  it('the backdrop is as dark as the table says for the window that is shown or highlighted', async () => {
    const party = make(WindowComponent);
    stage.canvas.addChild(node({ components: [party] }));
    party.initialize('party');
    manager.show(0.1, party);
    await stage.play(0.2);
    expect(layer.node.opacity).toBe(LIGHT);
    manager.unhighlight(party);
    await stage.play(0.2);
    expect(layer.node.opacity).toBe(USUAL);
    manager.highlight(party);
    await stage.play(0.2);
    expect(layer.node.opacity).toBe(LIGHT);
    manager.hide();
    await stage.play(0.2);
    expect([dimmed(), layer.nodeOpacity]).toEqual([[false, 0], 75]);
  });

  it('between two scenes, showing and hiding do nothing, and every node counts as highlighted', async () => {
    layer.node.destroy();
    await manager.show();
    manager.highlight(stage.canvas);
    await manager.hide();
    expect([manager.hasHighlight(stage.canvas), stage.canvas.group]).toEqual([true, null]);
  });
});

describe('touches', () => {
  it('reach only nodes that are highlighted with input or have it attached, and their children', () => {
    const { left, right, heard } = twoNodes();
    manager.enable();
    manager.highlight(left);
    stage.tap(left.children[0]);
    stage.tap(right.children[0]);
    // Both the start and the end of a blocked touch arrive as a cancellation.
    expect(heard).toEqual(['left touch-start', 'left touch-end', 'right touch-cancel', 'right touch-cancel']);
    heard.length = 0;
    manager.attachInput(right);
    stage.tap(right.children[0]);
    manager.detachInput(right);
    manager.unhighlight(left);
    manager.highlight(left, { input: false });
    stage.tap(left.children[0]);
    expect(heard).toEqual(['right touch-start', 'right touch-end', 'left touch-cancel', 'left touch-cancel']);
    heard.length = 0;
    manager.disable();
    stage.tap(left.children[0]);
    expect(heard).toEqual(['left touch-start', 'left touch-end']);
  });

  it('are cancelled for a node and its parents if the backdrop is enabled before they end', () => {
    const { left, heard } = twoNodes();
    left.on('touch-cancel', () => heard.push('around it'));
    const finger = stage.touch(left.children[0]);
    manager.enable();
    finger.release();
    expect(heard).toEqual(['left touch-start', 'left touch-cancel', 'around it']);
  });

  it('outside every node do no harm', () => {
    manager.enable();
    stage.tap({ x: 5, y: 5 });
    expect(manager.isEnabled()).toBe(true);
  });
});

describe('highlights', () => {
  it('keep their first options, and restore the group of the node at the end', () => {
    const { left, right } = twoNodes();
    left.group = 'windowsCamera';
    manager.enable();
    manager.highlight(left, { group: 'topCamera' });
    manager.highlight(left, { group: 'default' });
    manager.highlight(right);
    expect([left.group, right.group]).toEqual(['topCamera', 'highlight']);
    right.destroy();
    manager.disable();
    expect([left.group, layer.getHighlightedNodes().size]).toEqual(['windowsCamera', 0]);
  });

  it('can be stashed, and can be touched once restored; attached input is not restored', () => {
    const { left, right } = twoNodes();
    manager.enable();
    manager.highlight(left, { input: false });
    manager.attachInput(right);
    manager.stashHighlight();
    expect([left.group, manager.hasInput(right)]).toEqual([null, false]);
    manager.restoreHighlight();
    expect([left.group, manager.hasInput(left), manager.hasInput(right)]).toEqual(['highlight', true, false]);
    // Nothing is stashed any more, so this only ends the current highlights.
    manager.restoreHighlight();
    expect(left.group).toBeNull();
  });
});
