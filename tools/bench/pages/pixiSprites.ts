import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { type Contender, drawDot, HEIGHT, NODES, orbit, SPRITES_PER_NODE, WIDTH } from './contender';

export async function start(canvas: HTMLCanvasElement): Promise<Contender> {
  const renderer = new WebGLRenderer();
  await renderer.init({ canvas, width: WIDTH, height: HEIGHT, antialias: true });
  const root = new Container();
  const texture = Texture.from(drawDot());
  const nodes = Array.from({ length: NODES }, (_, i) => {
    const node = new Container();
    node.position.copyFrom(orbit(i, 0));
    for (let k = 0; k < SPRITES_PER_NODE; k++) {
      const sprite = new Sprite({ texture, anchor: 0.5 });
      sprite.position.set(k * 6, k * 4);
      node.addChild(sprite);
    }
    root.addChild(node);
    return node;
  });
  let frame = 0;
  return {
    moving() {
      frame++;
      for (let i = 0; i < nodes.length; i++) {
        const { x, y } = orbit(i, frame);
        nodes[i].position.set(x, y);
      }
      renderer.render(root);
    },
    still: () => renderer.render(root),
  };
}
