export { jetSkeletons as skeletons } from '#tools/art/rooms/kit/jet';
