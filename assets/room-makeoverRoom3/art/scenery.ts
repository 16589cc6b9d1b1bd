import { beauty, lids } from '#tools/art/people/makeover';

export const pictures = () => lids('#f3cba4');
export const skeletons = { 'scene/lids': beauty['scene/lids']! };
