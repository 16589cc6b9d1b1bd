import { beauty, lids } from '#tools/art/people/makeover';

export const pictures = () => lids('#704326');
export const skeletons = beauty;
