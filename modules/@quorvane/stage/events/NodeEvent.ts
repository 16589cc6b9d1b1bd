/**
 * What a node emits. Events about children pass the child, touch and mouse events a `TouchEvent` or
 * `MouseEvent`; the others have no arguments.
 */
export const NodeEvent = {
  SIZE_CHANGED: 'size-changed',
  SCALE_CHANGED: 'scale-changed',
  ANCHOR_CHANGED: 'anchor-changed',
  POSITION_CHANGED: 'position-changed',
  CHILD_ADDED: 'child-added',
  CHILD_REMOVED: 'child-removed',
  CHILDREN_REORDERED: 'children-reordered',
  ACTIVE_CHANGED: 'active-in-hierarchy-changed',
  TOUCH_START: 'touch-start',
  TOUCH_MOVE: 'touch-move',
  TOUCH_END: 'touch-end',
  TOUCH_CANCEL: 'touch-cancel',
  MOUSE_DOWN: 'mouse-down',
  MOUSE_UP: 'mouse-up',
  MOUSE_MOVE: 'mouse-move',
  MOUSE_ENTER: 'mouse-enter',
  MOUSE_LEAVE: 'mouse-leave',
  MOUSE_WHEEL: 'mouse-wheel',
} as const;

export type TouchKind = 'touch-start' | 'touch-move' | 'touch-end' | 'touch-cancel';
export type MouseKind =
  'mouse-down' | 'mouse-up' | 'mouse-move' | 'mouse-enter' | 'mouse-leave' | 'mouse-wheel';

export const TOUCH_KINDS: readonly TouchKind[] = ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'];
export const MOUSE_KINDS: readonly MouseKind[] = [
  'mouse-down',
  'mouse-up',
  'mouse-move',
  'mouse-enter',
  'mouse-leave',
  'mouse-wheel',
];
