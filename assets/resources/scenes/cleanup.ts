import { defineScene, Scene } from '@quorvane/stage';

/** Empty, so that the old scene's memory is free before the next one comes. */
export default defineScene(() => new Scene('cleanup'));
