import { component } from '@quorvane/stage';
import { EventSceneManagerComponent } from '#scripts/meta/modules/events/EventSceneManagerComponent';

/** Keeps the gallery going. */
@component('ArtGalleryGameSceneManagerComponent')
export class ArtGalleryGameSceneManagerComponent extends EventSceneManagerComponent {}
