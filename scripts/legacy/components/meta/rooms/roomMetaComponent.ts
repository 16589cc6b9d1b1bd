import { component } from '@quorvane/stage';
import { baseRoomMetaComponent } from './baseRoomMetaComponent';

@component('roomMetaComponent', { menu: 'Ruzid/Main/Rooms/RoomComponent' })
export class roomMetaComponent extends baseRoomMetaComponent {}
