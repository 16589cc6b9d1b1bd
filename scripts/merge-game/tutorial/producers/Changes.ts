interface Original {
  value: unknown;
  restore(): void;
}

/** What steps have changed on the screen and no later step has set right yet. */
export class Changes {
  private readonly _originals = new Map<object, Map<string, Original>>();

  set<Target extends object, Field extends keyof Target & string>(
    target: Target,
    field: Field,
    value: Target[Field],
  ): void {
    const originals = this._originals.get(target) ?? new Map<string, Original>();
    this._originals.set(target, originals);
    const before = target[field];
    const restore = (): void => {
      target[field] = before;
    };
    if (!originals.has(field)) originals.set(field, { value: before, restore });
    target[field] = value;
    if (originals.get(field)?.value === value) originals.delete(field);
  }

  /** The steps that were to do it will not come. */
  undoAll(): void {
    const originals = [...this._originals.values()].flatMap((fields) => [...fields.values()]);
    this._originals.clear();
    for (const { restore } of originals) restore();
  }
}
