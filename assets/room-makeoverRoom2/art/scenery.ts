import { lids, podiumPictures, podiumSkeletons } from '#tools/art/people/makeover';

export const pictures = () => ({ ...lids('Doravi'), ...podiumPictures(['#ff9dba', '#b43e6c', '#5b2450']) });
export const skeletons = podiumSkeletons;
