import { AdCondition, type AdConditionOptions } from './AdCondition';

interface Options extends AdConditionOptions {
  value?: unknown;
  /** Read when there is no `value`. */
  values?: readonly unknown[];
}

/** What the caller passes along must be what is expected. */
export class CheckDataAdCondition extends AdCondition<Options> {
  protected override _check(_main: string, data?: unknown): boolean {
    const { value, values } = this.options;
    if (value !== undefined) return data === value;
    if (!values) throw new Error('Invalid options');
    return values.includes(data);
  }
}
