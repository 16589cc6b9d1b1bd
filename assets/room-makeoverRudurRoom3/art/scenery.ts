import { beauty, lids } from '#tools/art/people/makeover';

export const pictures = () => lids('#704326');
export const skeletons = { 'scene/lids': beauty['scene/lids']! };
