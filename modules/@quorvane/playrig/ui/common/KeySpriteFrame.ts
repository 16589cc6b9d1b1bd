import { record, type SpriteFrame } from '@quorvane/stage';

/** A picture with the name by which it is chosen. */
@record
export class KeySpriteFrame {
  constructor(
    public key = '',
    public spriteFrame: SpriteFrame | null = null,
  ) {}
}
