/**
 * Splits the name of an item: `House_Office_Front_Yard_Tree_2` is `Tree` in its second look. Variant "0" is
 * the look before the player chooses, or the only one of a thing without a number.
 */
export function thingOf(item: string): { thing: string; variant: string } {
  const [, thing = '', variant = '0'] = item.match(/_([A-Za-z0-9]+?)(?:_(\d+))?$/) ?? [];
  return { thing, variant };
}
