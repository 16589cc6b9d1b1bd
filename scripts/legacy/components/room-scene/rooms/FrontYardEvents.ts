/** What the story tells the parts of the front yard to do. */
export const FrontYardEvents = {
  /** The movers' truck comes, stops and leaves: callback. */
  ANIMATE_TRUCK: 'animateTruck',
  /** Shows or hides the movers' boxes: whether to show them, callback. */
  SHOW_BOXES: 'tutorial:showFrontYardBoxes',
  /** The old doorplate breaks: callback. */
  BREAK_DOORPLATE: 'tutorial:breakDoorplate',
  /** Shows or hides the new doorplate: whether to show it. */
  SHOW_STUDIO_NAME: 'studioName:show',
} as const;
