import { Component, component } from '@quorvane/stage';

/** The base of `metaSceneComponent`, which runs the room scene. It adds nothing. */
@component('baseMetaSceneComponent', { menu: 'Ruzid/Main/General/BaseMetaScene' })
export class baseMetaSceneComponent extends Component {}
