/**
 * Splits the name of an item: `House_Office_Front_Yard_Tree_2` is `Tree` in its second look. A thing with
 * only one look has no number.
 */
export function thingOf(item: string): { thing: string; variant: string } {
  const [, thing = '', variant = '0'] = item.match(/_([A-Za-z0-9]+?)(?:_(\d+))?$/) ?? [];
  return { thing, variant };
}
