import { ResourceAdapter } from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import type { ChangeAttributes } from '#scripts/legacy/components/saved-data/ResourceChange';

/** The player's resources. The attributes tell the statistics what a change was for. */
export class UserStorageResourceAdapter extends ResourceAdapter {
  private readonly _attributes: ChangeAttributes;

  constructor({ attributes = {} }: { attributes?: ChangeAttributes } = {}) {
    super();
    this._attributes = attributes;
  }

  override has(resource: number): boolean {
    return this.get(resource) > 0;
  }

  override get(resource: number): number {
    return service('userStorage').getResource(resource);
  }

  override add(resource: number, amount: number, attributes: ChangeAttributes = {}): boolean {
    service('userStorage').giveResource(resource, amount, { ...this._attributes, ...attributes });
    return true;
  }

  /** Doesn't save: the board saves itself once it has given what was paid for. */
  override substract(resource: number, amount: number, attributes: ChangeAttributes = {}): boolean {
    return service('userStorage').takeResource(
      resource,
      amount,
      { ...this._attributes, ...attributes },
      false,
    );
  }
}
