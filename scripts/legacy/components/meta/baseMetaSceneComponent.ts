import { Component, component } from '@quorvane/stage';

@component('baseMetaSceneComponent', { menu: 'Ruzid/Main/General/BaseMetaScene' })
export class baseMetaSceneComponent extends Component {}
