import type { Getter } from '@quorvane/corebits';

type Methods<Name extends string> = Record<Name, () => unknown>;

/** Asks an object at the last moment. */
export class MethodGetter<Name extends string, Target extends Methods<Name>>
  implements Getter<Promise<Awaited<ReturnType<Target[Name]>>>>
{
  constructor(
    private readonly target: Target,
    private readonly method: Name,
  ) {}

  async get(): Promise<Awaited<ReturnType<Target[Name]>>> {
    return (await this.target[this.method]()) as Awaited<ReturnType<Target[Name]>>;
  }
}
