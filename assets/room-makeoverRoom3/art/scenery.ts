import { beauty, eyelids } from '#tools/art/people/makeover';

export const pictures = () => eyelids('Doravi');
export const skeletons = { 'scene/blink': beauty['scene/blink']! };
