import { component } from '@quorvane/stage';
import { EventSceneManagerComponent } from '#scripts/meta/modules/events/EventSceneManagerComponent';

/** Runs the checks in the scene of a gallery event. */
@component('ArtGalleryGameSceneManagerComponent')
export class ArtGalleryGameSceneManagerComponent extends EventSceneManagerComponent {}
