type Limit = 'lt' | 'lte' | 'gt' | 'gte';

/** Bounds named `lt`, `lte`, `gt` and `gte`, after an optional prefix. All that are given must hold. */
export type Bounds<Prefix extends string = '', Value = number> = {
  readonly [Name in `${Prefix}${Limit}`]?: Value | null;
};

/** `NaN` lies within no bound. */
export function isWithin(value: number, { lt, lte, gt, gte }: Bounds): boolean {
  return (
    (lt == null || value < lt) &&
    (lte == null || value <= lte) &&
    (gt == null || value > gt) &&
    (gte == null || value >= gte)
  );
}

/** Returns the bounds whose names begin with the prefix, without the prefix. */
export function boundsOf<Prefix extends string, Value>(
  prefix: Prefix,
  options: Bounds<Prefix, Value>,
): Bounds<'', Value> {
  const read = (limit: Limit): Value | null | undefined => options[`${prefix}${limit}`];
  return { lt: read('lt'), lte: read('lte'), gt: read('gt'), gte: read('gte') };
}

export const mapBounds = <From, To>(
  { lt, lte, gt, gte }: Bounds<'', From>,
  change: (bound: From | null | undefined) => To,
): { [Name in Limit]: To } => ({ lt: change(lt), lte: change(lte), gt: change(gt), gte: change(gte) });

/** For tables that write 0 where they want no bound. */
export const withoutZeros = (bounds: Bounds): Bounds => mapBounds(bounds, (bound) => bound || null);
