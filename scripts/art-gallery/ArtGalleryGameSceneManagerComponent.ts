import { component } from '@quorvane/stage';
import { EventSceneManagerComponent } from '#scripts/meta/modules/events/EventSceneManagerComponent';

@component('ArtGalleryGameSceneManagerComponent')
export class ArtGalleryGameSceneManagerComponent extends EventSceneManagerComponent {}
