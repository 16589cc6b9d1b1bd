import { type AssetsManagerResource, resourceAt } from '../AssetsManagerResource';
import { AssetsManagerStrategy } from '../AssetsManagerStrategy';

/** The request itself names the place. Without `bundle`, the path begins with it. */
export class AssetsManagerBundleStrategy extends AssetsManagerStrategy<Partial<AssetsManagerResource>> {
  static readonly KEY = 'bundle';

  override getResources({
    bundle = '',
    path = '',
    type,
    isDir,
    description,
  }: Partial<AssetsManagerResource>): AssetsManagerResource[] {
    const place = bundle ? { bundle, path } : resourceAt(path);
    return [{ ...place, type, isDir, description }];
  }
}
