import { beauty, lids } from '#tools/art/people/makeover';

export const pictures = () => lids('Doravi');
export const skeletons = beauty;
