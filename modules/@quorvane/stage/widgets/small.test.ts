import { beforeEach, expect, test } from 'vitest';
import { RenderTexture, SpriteFrame, Texture } from '../assets';
import { Change, make, type Node, node, takeChanges } from '../nodes';
import { createStage, type TestStage } from '../testing';
import { Camera, setCameraDrawing } from './Camera';
import { ClickHandler } from './ClickHandler';
import { EditBox } from './EditBox';
import { ProgressBar } from './ProgressBar';
import { setPageParts } from './pageParts';
import { Sprite } from './Sprite';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});

/** 40 × 20 with its margins, 30 × 10 without. */
const frame = new SpriteFrame(new Texture(64, 64), {
  rect: { x: 0, y: 0, width: 30, height: 10 },
  offset: { x: 5, y: 5 },
  originalSize: { width: 40, height: 20 },
});

test.each([
  // A node without a size takes the picture's, even in mode `custom`.
  ['custom', {}, [40, 20]],
  ['custom', { width: 7, height: 8 }, [7, 8]],
  ['raw', { width: 7, height: 8 }, [40, 20]],
  ['trimmed', { width: 7, height: 8 }, [30, 10]],
] as const)('a sprite of size mode %s gives a node made with %j the size %j', (sizeMode, size, expected) => {
  const holder = node({ ...size, components: [make(Sprite, { sizeMode, spriteFrame: frame })] });
  expect([holder.width, holder.height]).toEqual(expected);
});

test('a sprite is redrawn when it changes, even while it is disabled, but not for the same value', () => {
  const sprite = make(Sprite, { spriteFrame: frame });
  stage.canvas.addChild(node({ components: [sprite] }));
  const isRedrawn = (change: () => void): boolean => {
    takeChanges();
    change();
    return takeChanges().some((changed) => changed === sprite.node && changed.changed & Change.CONTENT);
  };
  expect(isRedrawn(() => sprite.setMaterial(0, 'gray'))).toBe(true);
  expect(isRedrawn(() => sprite.setMaterial(0, 'gray'))).toBe(false);
  expect(isRedrawn(() => (sprite.enabled = false))).toBe(true);
  expect(isRedrawn(() => (sprite.spriteFrame = null))).toBe(true);
});

test.each([
  [0.25, 50],
  [1.7, 200],
  [-1, 0],
  [Number.NaN, 0],
])('a progress of %d is drawn %d long and read as it was set', (progress, length) => {
  const bar = make(Sprite);
  const whole = node({ children: [node({ width: 200, height: 10, components: [bar] })] });
  const progressBar = whole.addComponent(ProgressBar);
  progressBar.bar = bar;
  progressBar.progress = progress;
  expect(bar.node.width).toBe(length);
  expect(progressBar.progress).toBe(progress);
});

test('a filled progress bar shows its picture up to the progress, as a share of `totalLength`', () => {
  const bar = make(Sprite, { type: 'filled', fillType: 'radial' });
  node({ components: [bar, make(ProgressBar, { bar, mode: 'filled', totalLength: 0.5, progress: 0.8 })] });
  expect(bar.fillRange).toBe(0.4);
});

test('a camera draws nothing until its node is active, and `renderTo` leaves its target as it was', () => {
  const drawn: unknown[] = [];
  setCameraDrawing((_camera, texture) => drawn.push(texture));
  const camera = make(Camera);
  stage.canvas.addChild(node({ active: false, components: [camera] }));
  const texture = new RenderTexture(4, 2);
  camera.renderTo(texture);
  expect(drawn).toEqual([]);
  camera.node.active = true;
  camera.renderTo(texture);
  expect([drawn, camera.target]).toEqual([[texture], null]);
  // Four bytes for each of its 4 × 2 pixels.
  expect(texture.readPixels()).toHaveLength(32);
  setCameraDrawing(() => {});
});

test('an edit box accepts `maxLength` letters, and closes when another one is edited or it is destroyed', () => {
  const open = new Set<EditBox>();
  setPageParts({
    openTextField(box) {
      open.add(box);
      return () => open.delete(box);
    },
    openWebFrame: () => () => {},
  });
  const boxes = [make(EditBox, { placeholder: 'Your name', maxLength: 5 }), make(EditBox)];
  const places = boxes.map((box, i): Node => node({ x: i * 300, width: 200, height: 50, components: [box] }));
  for (const place of places) stage.canvas.addChild(place);
  const heard: string[] = [];
  const note = (what: string) => [Object.assign(new ClickHandler(), { call: () => heard.push(what) })];
  const editingBegan = note('began');
  Object.assign(boxes[0], { editingBegan, textChanged: note('changed'), editingEnded: note('ended') });

  const [name, other] = boxes;
  expect(name.placeholderLabel?.node.active).toBe(true);
  stage.tap(places[0]);
  name.typed('Abigail');
  expect([name.string, name.textLabel?.string, name.placeholderLabel?.node.active]).toEqual([
    'Abiga',
    'Abiga',
    false,
  ]);
  stage.tap(places[1]);
  expect(heard).toEqual(['began', 'changed', 'ended']);
  expect([...open]).toEqual([other]);
  places[1].destroy();
  expect(open.size).toBe(0);
  setPageParts(null);
});
