import { Node } from '../nodes';

const CANVAS = 'Canvas';

/** The root of a tree that can run. Its child "Canvas" stands in the middle of the screen. */
export class Scene extends Node {
  readonly canvas: Node;

  constructor(name = 'Scene', canvas = new Node()) {
    super(name);
    this.setAnchor(0, 0);
    this.canvas = canvas;
    canvas.name = CANVAS;
    this.addChild(canvas);
  }

  /** Takes the size of the visible area. The world's origin stays in its lower left corner. */
  fit(width: number, height: number): void {
    this.setSize(width, height);
    this.canvas.setPosition(width / 2, height / 2);
    this.canvas.setSize(width, height);
  }

  protected override get isScene(): boolean {
    return true;
  }
}
