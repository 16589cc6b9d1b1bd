/** Height of the ferris wheel's middle, in centimetres. */
export const HUB = 196;
/** Centimetres from the wheel's middle to the hooks of its cabins. */
export const RADIUS = 140;
/** How many cabins the wheel has. */
export const CABINS = 8;
/** Centimetres from a cabin's hook down to the middle of its picture. */
export const CABIN_DROP = 34;
