import { refreshDateOf } from './refreshDate';
import type { ShopContext } from './ShopContext';

/** Tells when a group changes. */
export interface DateTimerResolver {
  resolve(groupId: string, context: ShopContext): Date | null;
}

/** For groups that are called like their category. */
export class DefaultDateTimerResolver implements DateTimerResolver {
  resolve(groupId: string, context: ShopContext): Date | null {
    return refreshDateOf(groupId, context);
  }
}
