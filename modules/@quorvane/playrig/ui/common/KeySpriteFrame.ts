import { record, type SpriteFrame } from '@quorvane/stage';

/** An image and the key by which it is chosen. */
@record
export class KeySpriteFrame {
  constructor(
    public key = '',
    public spriteFrame: SpriteFrame | null = null,
  ) {}
}
