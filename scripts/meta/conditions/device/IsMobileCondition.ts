import { system } from '@quorvane/stage';
import { MetaCondition } from '../MetaCondition';

/** The game runs on a phone or tablet, or does not. */
export class IsMobileCondition extends MetaCondition {
  constructor(private readonly isMobile: boolean) {
    super();
  }

  override check(): boolean {
    return system.isMobile === this.isMobile;
  }
}
