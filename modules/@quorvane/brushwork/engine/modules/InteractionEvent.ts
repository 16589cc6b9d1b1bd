/** Events of the module that turns gestures into tool uses. */
export const InteractionEvent = {
  /** A gesture began where the tool could change nothing. */
  CANT_USE_TOOL: 'cantUseTool',
  GESTURE_END: 'gestureEnd',
} as const;
