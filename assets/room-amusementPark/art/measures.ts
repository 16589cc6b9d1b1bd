/**
 * The wheel, in centimetres: the height of its middle, the distance of the cabins from it, and their number.
 */
export const HUB = 196;
export const RADIUS = 140;
export const CABINS = 8;
