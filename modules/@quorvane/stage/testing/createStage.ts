import { onReset, resetWorld } from '../frame';
import type { Vec2 } from '../geometry';
import { input } from '../input';
import { Node } from '../nodes';
import { director, Scene } from '../scenes';
import { view } from '../view';

/** The real function, even while a test fakes the page's timers. */
const realSetImmediate = globalThis.setImmediate;
const FINGER = 0;

type Place = Node | Vec2;

export interface Finger {
  move(to: Place): Finger;
  /** Lifts the finger where it is, or at the given place. */
  release(at?: Place): void;
}

export interface TestStage {
  scene: Scene;
  canvas: Node;
  /**
   * Runs frames synchronously, each `frame` seconds long or a 60th of a second. Promises only go on when the
   * test awaits something.
   */
  advance(seconds: number, frame?: number): void;
  /** Runs frames and lets promises go on after each. */
  play(seconds: number, frame?: number): Promise<void>;
  touch(place: Place): Finger;
  tap(place: Place): void;
  destroy(): void;
}

let present: TestStage | null = null;
onReset(() => {
  present = null;
});

/** Creates a fresh world with an empty scene. The test drives its clock, until another stage is created. */
export function createStage({ width = 1920, height = 1080 } = {}): TestStage {
  resetWorld();
  view.setFrame(width, height);
  // The view always shows the whole design size; tests get exactly the size that they ask for.
  director.resize(width, height);
  const scene = new Scene('Test');
  director.runScene(scene);
  const run = (dt: number): void => {
    // What a test has left running would play in the next one's world.
    if (stage !== present) throw new Error('This stage was destroyed, or replaced by a later createStage()');
    director.advance(dt);
  };
  const stage: TestStage = {
    scene,
    canvas: scene.canvas,
    advance(seconds, frame) {
      for (const dt of frames(seconds, frame)) run(dt);
    },
    async play(seconds, frame) {
      for (const dt of frames(seconds, frame)) {
        run(dt);
        await new Promise((resolve) => realSetImmediate(resolve));
      }
    },
    touch,
    tap: (place) => touch(place).release(),
    destroy: resetWorld,
  };
  present = stage;
  return stage;
}

/** At least one frame; the last one is shorter when the time doesn't divide evenly. */
function frames(seconds: number, frame = 1 / 60): number[] {
  const whole = Math.floor(seconds / frame + 1e-6);
  const rest = seconds - whole * frame;
  const list = new Array<number>(whole).fill(frame);
  return whole === 0 || rest > 1e-6 ? [...list, Math.max(0, rest)] : list;
}

function touch(place: Place): Finger {
  let at = pointOf(place);
  input.touchStart(FINGER, at.x, at.y);
  const finger: Finger = {
    move(to) {
      at = pointOf(to);
      input.touchMove(FINGER, at.x, at.y);
      return finger;
    },
    release(to = at) {
      const end = pointOf(to);
      input.touchEnd(FINGER, end.x, end.y);
    },
  };
  return finger;
}

/** A node is touched in the middle of its box. */
function pointOf(place: Place): Vec2 {
  if (!(place instanceof Node)) return place;
  const box = place.ownBox();
  return place.toWorld({ x: box.x + box.width / 2, y: box.y + box.height / 2 });
}
