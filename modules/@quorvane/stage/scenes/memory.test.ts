import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { expect, test } from 'vitest';
import { Clip, ClipPlayer } from '../clips';
import { globalEvents } from '../events';
import { forever, rotateBy, run, sequence, tween } from '../motion';
import { Component, make, type Node, node } from '../nodes';
import { ParticleSystem } from '../particles';
import { Skeleton, SkeletonData } from '../skeleton';
import { createStage, type TestStage } from '../testing';
import { Button, EditBox, Label, Layout, Mask, RichText, ScrollView, Sprite, Widget } from '../widgets';
import { director } from './Director';
import { Scene } from './Scene';

// Node.js gives `gc` only to contexts that are created after this.
setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');

class Busy extends Component {
  override onLoad(): void {
    this.schedule(() => {}, 0.1);
  }
  override update(): void {}
}

/** One of everything that moves, listens or waits. */
function crowd(): Node {
  const content = node({ width: 100, height: 900, components: [make(Layout, { type: 'column' })] });
  const parts = [
    [make(Busy), make(ScrollView, { content }), make(Mask)],
    [make(Button, { transition: 'scale' }), make(Sprite), make(Widget, { left: 0 })],
    [make(Label, { string: 'one' })],
    [make(RichText, { string: 'two' })],
    [make(EditBox)],
    [make(ParticleSystem)],
    [make(Skeleton, { skeletonData: new SkeletonData({ animations: { idle: { length: 1 } } }) })],
    [make(ClipPlayer, { defaultClip: new Clip('blink', { length: 1, loop: true }), playOnLoad: true })],
  ];
  const members = parts.map((components) => node({ width: 100, height: 100, components }));
  members[0].addChild(content);
  return node({ width: 100, height: 100, children: members });
}

/** Lets a crowd live for a while. Afterwards, only the stage's own code could still keep it in memory. */
function liveAndLeave(stage: TestStage, leave: (one: Node) => void): WeakRef<Node> {
  director.runScene(new Scene());
  const one = crowd();
  director.scene!.canvas.addChild(one);
  run(one, forever(sequence(rotateBy(1, 360))));
  tween(one).to(0.1, { x: 5 }).start();
  stage.tap(one);
  stage.advance(0.3);
  leave(one);
  return new WeakRef(one);
}

test.each<[string, (one: Node) => void]>([
  ['destroyed', (one) => one.destroy()],
  ['removed from its parent while it was moving', (one) => one.removeFromParent()],
  [
    'left behind in an old scene, where it listened to an event that never comes',
    (one) => {
      globalEvents.on('rare' as string, () => {}, one);
      director.runScene(new Scene());
    },
  ],
])('a node that was %s is freed from memory', async (_how, leave) => {
  const stage = createStage();
  const left = liveAndLeave(stage, leave);
  // A second crowd replaces the first one where the stage remembers it, such as the pressed node.
  liveAndLeave(stage, (one) => one.destroy());
  await stage.play(0.2);
  // The JavaScript engine keeps objects while it compiles code for them, and frees them a little later.
  const isKept = (): boolean => {
    collectGarbage();
    return left.deref() !== undefined;
  };
  await expect.poll(isKept).toBe(false);
});
