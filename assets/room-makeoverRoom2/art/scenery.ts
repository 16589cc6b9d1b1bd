import { eyelids, podiumPictures, podiumSkeletons } from '#tools/art/people/makeover';

export const pictures = () => ({
  ...eyelids('Doravi'),
  ...podiumPictures(['#ff9dba', '#b43e6c', '#5b2450']),
});
export const skeletons = podiumSkeletons;
