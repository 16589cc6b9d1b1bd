import { component } from '@quorvane/stage';
import { baseRoomMetaComponent } from './baseRoomMetaComponent';

/** The root of a room's prefab, which others look up by this class. It adds nothing to its base. */
@component('roomMetaComponent', { menu: 'Ruzid/Main/Rooms/RoomComponent' })
export class roomMetaComponent extends baseRoomMetaComponent {}
