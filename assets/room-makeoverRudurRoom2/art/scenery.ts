import { eyelids, podiumPictures, podiumSkeletons } from '#tools/art/people/makeover';

export const pictures = () => ({ ...eyelids('Rudur'), ...podiumPictures(['#7fd8d8', '#2f7f9c', '#1f2f5c']) });
export const skeletons = podiumSkeletons;
