export { type HitFilter, setHitFilter } from './hitTest';
export { input } from './input';
export { KEY_DOWN, KeyEvent, keys } from './keys';
export { type CursorShape, PointerEvent } from './Mouse';
export { type MouseButton, MouseEvent } from './MouseEvent';
export { TouchEvent } from './TouchEvent';
