export * from './DragComponent';
export * from './DragHandler';
export * from './DragSystem';
export * from './MergeDragHandler';
export * from './MoveOnDropComponent';
