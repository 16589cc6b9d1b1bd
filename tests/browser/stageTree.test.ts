import { expect, test } from 'vitest';
import { openPage } from './page';

test.each([1, 2, 3, 4])('a tree that keeps changing looks like a fresh copy (seed %i)', async (seed) => {
  const { page, errors, close } = await openPage('/tests/browser/pages/stage.html', {
    width: 480,
    height: 270,
    hurries: false,
  });
  await page.waitForFunction(() => window.isReady);
  const different = await page.evaluate((seed) => {
    const { Camera, Node, RENDER_GROUPS, RenderTexture, Scene, cloneNode, director, make, node } =
      window.stage;
    const { Graphics, Label, Mask, Sprite, SpriteFrame, Texture, color } = window.stage;

    let state = seed * 7919;
    const chance = (): number => {
      state = (state * 48271) % 2147483647;
      return state / 2147483647;
    };
    const pick = <T>(list: readonly T[]): T => list[Math.floor(chance() * list.length)];

    const frames = ['#d04040', '#40a060', '#4060d0'].map((fill) => {
      const canvas = document.createElement('canvas');
      canvas.width = canvas.height = 64;
      const context = canvas.getContext('2d')!;
      context.fillStyle = fill;
      context.fillRect(0, 0, 64, 40);
      return new SpriteFrame(Texture.fromImage(canvas));
    });
    const blot = (): InstanceType<typeof Graphics> => {
      const drawing = new Graphics();
      drawing.circle(0, 0, 40).fill();
      return drawing;
    };
    const grow = (): InstanceType<typeof Node> => {
      const looks = [
        make(Sprite, { spriteFrame: pick(frames) }),
        make(Sprite, { spriteFrame: pick(frames), type: 'tiled' }),
        make(Label, { string: pick(['one', 'two']) }),
        blot(),
      ];
      return node({
        x: chance() * 800 - 400,
        y: chance() * 500 - 250,
        width: 150,
        height: 120,
        components: chance() < 0.8 ? [pick(looks)] : [],
      });
    };

    const root = node({ width: 1920, height: 1080 });
    const all = [root];
    director.scene!.canvas.addChild(root);
    const acts: ((one: InstanceType<typeof Node>, other: InstanceType<typeof Node>) => void)[] = [
      (one) => one.setPosition(one.x + chance() * 100 - 50, one.y),
      (one) => Object.assign(one, { angle: chance() * 90, opacity: chance() * 255 }),
      // Hiding and showing is in the list twice, so that it happens more often.
      (one) => Object.assign(one, { active: !one.active }),
      (one) => Object.assign(one, { active: !one.active }),
      (one) => Object.assign(one, { color: color(pick(['#ffffff', '#ff8080', '#8080ff'])) }),
      (one) => Object.assign(one, { zIndex: Math.floor(chance() * 3) }),
      (one) => Object.assign(one, { siblingIndex: 0 }),
      (one) => Object.assign(one, { group: pick([null, null, ...RENDER_GROUPS]) }),
      (one) => one.setSize(50 + chance() * 150, 50 + chance() * 150),
      (one, other) => other.isChildOf(one) || one.setParent(other),
      (one, other) => {
        one.removeFromParent();
        one.x += 20;
        if (!other.isChildOf(one)) other.addChild(one);
      },
      (one) =>
        one.getComponent(Mask) ? one.removeComponent(one.getComponent(Mask)!) : one.addComponent(Mask),
      (one) => {
        const sprite = one.getComponent(Sprite);
        if (sprite) Object.assign(sprite, { spriteFrame: pick(frames), material: pick(['normal', 'gray']) });
      },
      (one) => {
        const part = one.components.at(-1);
        if (part) part.enabled = !part.enabled;
      },
      (one) => {
        one.destroy();
        all.splice(0, all.length, ...all.filter((each) => each.isValid));
      },
    ];

    const camera = new Node('camera');
    const lens = camera.addComponent(Camera);
    const photograph = (): Uint8Array => {
      director.scene!.addChild(camera);
      const picture = new RenderTexture(480, 270);
      lens.renderTo(picture);
      camera.removeFromParent();
      return picture.readPixels();
    };

    for (let step = 0; step < 400; step++) {
      while (all.length < 40) {
        const child = grow();
        pick(all).addChild(child);
        all.push(child);
      }
      pick(acts)(all[1 + Math.floor(chance() * (all.length - 1))], pick(all));
      if (step % 3 === 0) director.advance(1 / 60);
      if (step % 40 !== 39) continue;

      const scene = director.scene!;
      const before = photograph();
      const fresh = new Scene('Copy');
      fresh.canvas.addChild(cloneNode(root));
      root.removeFromParent();
      director.runScene(fresh);
      const after = photograph();
      const wrong = before.findIndex((value, i) => Math.abs(value - after[i]) > 3);
      if (wrong >= 0)
        return `step ${step}: byte ${wrong} is ${before[wrong]}, but ${after[wrong]} in the copy`;
      const next = new Scene(scene.name);
      next.canvas.addChild(root);
      director.runScene(next);
    }
    return null;
  }, seed);
  expect(different).toBe(null);
  expect(errors).toEqual([]);
  await close();
});
