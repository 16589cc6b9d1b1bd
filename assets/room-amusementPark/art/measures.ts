/** Of the wheel, in centimetres: how high its middle is, how far the cabins are from it, and how many there are. */
export const HUB = 196;
export const RADIUS = 140;
export const CABINS = 8;
