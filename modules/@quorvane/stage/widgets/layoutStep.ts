import { addFrameStep, onReset, Phase, reportError } from '../frame';
import type { Component, Node } from '../nodes';

interface Refreshable extends Component {
  refresh(): void;
}
interface Aligned extends Refreshable {
  readonly isDue: boolean;
}

/** Without a limit, two parts that keep changing each other's size would stop the game. */
const MAX_PASSES = 8;

const marked = new Set<Refreshable>();
const aligned = new Set<Aligned>();

/** Runs the layout at the next layout step. */
export function markLayout(layout: Refreshable): void {
  marked.add(layout);
}

/** Checks the widget in every frame. Returns a function that ends this. */
export function keepAligned(widget: Aligned): () => void {
  aligned.add(widget);
  return () => aligned.delete(widget);
}

/** Aligns parents before their children, and runs layouts from the inside out, until nothing changes. */
function layOut(): void {
  for (let pass = 0; pass < MAX_PASSES; pass++) {
    const due = dueWidgets();
    if (due.length === 0 && marked.size === 0) return;
    for (const widget of byDepth(due)) refresh(widget);
    for (const layout of byDepth([...marked]).reverse()) {
      marked.delete(layout);
      refresh(layout);
    }
  }
}

function dueWidgets(): Aligned[] {
  const due: Aligned[] = [];
  for (const widget of aligned) if (widget.isDue) due.push(widget);
  return due;
}

function refresh(part: Refreshable): void {
  if (!part.isRunning) return;
  try {
    part.refresh();
  } catch (error) {
    reportError(error);
  }
}

function byDepth<T extends Component>(parts: T[]): T[] {
  if (parts.length < 2) return parts;
  const depths = new Map(parts.map((part) => [part, depthOf(part.node)]));
  return parts.sort((a, b) => depths.get(a)! - depths.get(b)!);
}

function depthOf(node: Node): number {
  let depth = 0;
  for (let at = node.parent; at; at = at.parent) depth++;
  return depth;
}

addFrameStep(Phase.Layouts, layOut);
onReset(() => {
  marked.clear();
  aligned.clear();
});
