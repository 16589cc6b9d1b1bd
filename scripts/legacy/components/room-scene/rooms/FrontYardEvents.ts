/** What the story tells the parts of the front yard. */
export const FrontYardEvents = {
  /** Callback. */
  ANIMATE_TRUCK: 'animateTruck',
  /** Whether to show them, callback. */
  SHOW_BOXES: 'tutorial:showFrontYardBoxes',
  /** Callback. */
  BREAK_DOORPLATE: 'tutorial:breakDoorplate',
  /** Whether to show it. */
  SHOW_STUDIO_NAME: 'studioName:show',
} as const;
