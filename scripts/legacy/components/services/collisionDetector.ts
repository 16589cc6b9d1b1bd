import { Node, type Rect, type Vec2 } from '@quorvane/stage';

export interface RotatedBox extends Rect {
  /** About the centre, clockwise, in degrees. */
  rotation?: number;
}

/** A box in the form that `check` compares. */
export interface BoxForm {
  center: Vec2;
  /** Half the width and half the height. */
  w: number;
  h: number;
  /** Counter-clockwise, in radians. */
  theta: number;
}

export interface Edge {
  a: Vec2;
  b: Vec2;
}

const corners = [1, 2, 3, 4] as const;
const signs = { 1: [1, 1], 2: [1, -1], 3: [-1, -1], 4: [-1, 1] } as const;

function turn({ x, y }: Vec2, angle: number): Vec2 {
  const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
  return { x: x * cos - y * sin, y: x * sin + y * cos };
}

function formOf({ x, y, width, height, rotation = 0 }: RotatedBox): BoxForm {
  const [w, h] = [width / 2, height / 2];
  return { center: { x: x + w, y: y + h }, w, h, theta: (-rotation * Math.PI) / 180 };
}

const innerRadius = ({ w, h }: BoxForm): number => Math.min(w, h);
const outerRadius = ({ w, h }: BoxForm): number => Math.hypot(w, h);

/** Corners count clockwise from the upper right, so that the inside lies on the right of every edge. */
function getVertex(corner: 1 | 2 | 3 | 4, { center, w, h, theta }: BoxForm): Vec2 {
  const [signX, signY] = signs[corner];
  const offset = turn({ x: signX * w, y: signY * h }, theta);
  return { x: center.x + offset.x, y: center.y + offset.y };
}

const edgesOf = (points: readonly Vec2[]): Edge[] =>
  points.map((a, index) => ({ a, b: points[(index + 1) % points.length] }));

/** The first edge that has all points on its outer side or on its line. */
function findSeparationEdge(edges: readonly Edge[], points: readonly Vec2[]): Edge | undefined {
  return edges.find(({ a, b }) =>
    points.every((point) => (b.x - a.x) * (point.y - a.y) - (b.y - a.y) * (point.x - a.x) >= 0),
  );
}

/** The node's box in its parent's space. The node turns about its anchor, the box about its centre. */
function getBoundingBoxEx(node: Node): Required<RotatedBox> {
  const { anchorX, anchorY, scaleX, scaleY, angle } = node;
  const [width, height] = [node.width * Math.abs(scaleX), node.height * Math.abs(scaleY)];
  const toCenter = {
    x: Math.sign(scaleX) * (0.5 - anchorX) * width,
    y: Math.sign(scaleY) * (0.5 - anchorY) * height,
  };
  const turned = turn(toCenter, (angle * Math.PI) / 180);
  const corner = { x: node.x + turned.x - width / 2, y: node.y + turned.y - height / 2 };
  // Not `-angle`, which is -0 for an upright node.
  return { ...corner, width, height, rotation: 0 - angle };
}

/** Whether two turned boxes, or nodes, overlap. Those that only touch do if the circles inside them touch. */
function check(first: RotatedBox | Node, second: RotatedBox | Node): boolean {
  const [a, b] = [first, second].map((box) => formOf(box instanceof Node ? getBoundingBoxEx(box) : box));
  const distance = Math.hypot(a.center.x - b.center.x, a.center.y - b.center.y);
  if (distance <= innerRadius(a) + innerRadius(b)) return true;
  if (distance > outerRadius(a) + outerRadius(b)) return false;
  const [cornersA, cornersB] = [a, b].map((form) => corners.map((corner) => getVertex(corner, form)));
  return !findSeparationEdge(edgesOf(cornersA), cornersB) && !findSeparationEdge(edgesOf(cornersB), cornersA);
}

export const collisionDetector = { getBoundingBoxEx, check, findSeparationEdge, getVertex };
