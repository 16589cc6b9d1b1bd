import { bundles, memorySource, NodeEvent, node, Sprite, SpriteFrame, Texture } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { boardView } from './boardView';

test('a card that lies partly behind the board’s frame can be tapped beside the frame, but not through it', async () => {
  const stage = createStage();
  const board = boardView().node;
  const card = node({ width: 3000, height: 3000 });
  let taps = 0;
  card.on(NodeEvent.TOUCH_END, () => taps++);
  stage.canvas.addChild(card);
  stage.canvas.addChild(board);
  await stage.play(0.1);
  const frame = board.child('board')!.child('frame')!;
  const tapAt = (x: number) => stage.tap(frame.toWorld({ x, y: 0 }));
  tapAt(frame.width / 2 - 5);
  expect(taps).toBe(0);
  tapAt(frame.width / 2 + 5);
  expect(taps).toBe(1);
  stage.destroy();
});

test('each board has its own ground, a little larger than the cells; an unknown board changes nothing', async () => {
  const [wood, snow] = [new SpriteFrame(new Texture(1, 1)), new SpriteFrame(new Texture(1, 1))];
  bundles.setSource(memorySource({ resources: { 'ui/board/tray': wood, 'ui/board/tray-snow': snow } }));
  await bundles.load('resources').then((resources) => resources.loadFolder('ui'));
  const { ground, grid } = boardView();
  const shown = ['main', 'newYear', 'nobody’s'].map((board) => {
    ground.setStyle(board);
    return ground.getComponent(Sprite)?.spriteFrame;
  });
  grid.node.setSize(300, 200);
  grid.setGridBackground(ground.node);
  bundles.setSource(null);
  expect(shown).toEqual([wood, snow, snow]);
  expect(ground.node.size).toEqual({ width: 333, height: 233 });
});
