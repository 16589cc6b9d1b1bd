import { beauty, eyelids } from '#tools/art/people/makeover';

export const pictures = () => eyelids('Rudur');
export const skeletons = { 'scene/blink': beauty['scene/blink']! };
