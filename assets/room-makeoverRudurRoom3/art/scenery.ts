import { beauty, lids } from '#tools/art/people/makeover';

export const pictures = () => lids('Rudur');
export const skeletons = { 'scene/lids': beauty['scene/lids']! };
