import { director, make, node, Scene, Sprite, SpriteFrame, Texture, view } from '@quorvane/stage';
import { startRenderer } from '@quorvane/stage/render';
import { type Contender, drawDot, HEIGHT, NODES, orbit, SPRITES_PER_NODE, WIDTH } from './contender';

const FRAME = 1 / 60;

export async function start(canvas: HTMLCanvasElement): Promise<Contender> {
  view.setFrame(WIDTH, HEIGHT);
  await startRenderer(canvas);
  const scene = new Scene('Benchmark');
  const spriteFrame = new SpriteFrame(Texture.fromImage(drawDot()));
  // Cancels the stage's own scaling, so that both contenders draw the sprites at the same size.
  const scale = 1 / view.scaleX;
  const field = node({ name: 'field', scale });
  const nodes = Array.from({ length: NODES }, (_, i) =>
    node({
      ...orbit(i, 0),
      children: Array.from({ length: SPRITES_PER_NODE }, (_, k) =>
        node({ x: k * 6, y: k * 4, components: [make(Sprite, { spriteFrame })] }),
      ),
    }),
  );
  for (const part of nodes) field.addChild(part);
  scene.addChild(field);
  director.runScene(scene);
  let frame = 0;
  return {
    moving() {
      frame++;
      for (let i = 0; i < nodes.length; i++) {
        const { x, y } = orbit(i, frame);
        nodes[i].setPosition(x, y);
      }
      director.advance(FRAME);
    },
    still: () => director.advance(FRAME),
  };
}
