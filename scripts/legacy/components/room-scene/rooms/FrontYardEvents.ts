/** What the story of the first room asks of its yard. */
export const FrontYardEvents = {
  /** Callback. */
  ANIMATE_TRUCK: 'animateTruck',
  /** Flag, callback. */
  SHOW_BOXES: 'tutorial:showFrontYardBoxes',
  /** Callback. */
  BREAK_DOORPLATE: 'tutorial:breakDoorplate',
  /** Flag. */
  SHOW_STUDIO_NAME: 'studioName:show',
} as const;
