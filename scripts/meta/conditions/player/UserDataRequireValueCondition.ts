import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { DebugMetaData } from '../DebugMetaData';
import { MetaCondition } from '../MetaCondition';

const name = 'UserDataRequireValueCondition';

/** What is kept under some names in the player's record is exactly what is wished. */
export class UserDataRequireValueCondition extends MetaCondition {
  constructor(
    private readonly userStorage: Pick<UserStorage, 'getParam'>,
    private readonly values: Readonly<Record<string, unknown>> = {},
  ) {
    super();
  }

  override check(): boolean {
    const answers = Object.entries(this.values).map(([param, required]) => this.compare(param, required));
    const result = !answers.includes(false);
    this.tell({ description: 'Check that user data has required values', result });
    return result;
  }

  private compare(param: string, paramsRequired: unknown): boolean {
    const paramsReceived = this.userStorage.getParam(param);
    const result = paramsReceived === paramsRequired;
    this.tell({ description: `Field ${param}`, paramsRequired, paramsReceived, result });
    return result;
  }

  private tell(fields: Omit<ConstructorParameters<typeof DebugMetaData>[0], 'name'>): void {
    if (this.debug) this._emitDebugMetaData(new DebugMetaData({ name, ...fields }));
  }
}
