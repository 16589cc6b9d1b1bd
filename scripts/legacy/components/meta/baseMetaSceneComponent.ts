import { Component, component } from '@quorvane/stage';

/** The empty base of `metaSceneComponent`, which runs the room scene. */
@component('baseMetaSceneComponent', { menu: 'Ruzid/Main/General/BaseMetaScene' })
export class baseMetaSceneComponent extends Component {}
