/** What a module that turns gestures into tool uses tells the others. */
export const InteractionEvent = {
  /** A gesture began where the tool could change nothing. */
  CANT_USE_TOOL: 'cantUseTool',
  GESTURE_END: 'gestureEnd',
} as const;
