import { defineScene, node, Scene } from '@quorvane/stage';
import { addWindowsLayer } from '#assets/kit/windowsLayer';

/**
 * Almost empty, so that the memory of the old scene is free before the next one starts. The next scene is
 * loaded meanwhile; if that fails, the player is asked here what to do.
 */
export default defineScene(() => new Scene('cleanup', addWindowsLayer(node())));
