import { defineScene, node, Scene } from '@quorvane/stage';
import { addWindowsLayer } from '../../kit/windowsLayer';

/**
 * Almost empty, so that the old scene's memory is free before the next one comes. The next one is loaded meanwhile,
 * and if that fails the player is asked here.
 */
export default defineScene(() => new Scene('cleanup', addWindowsLayer(node())));
