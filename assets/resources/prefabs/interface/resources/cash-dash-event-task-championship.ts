import { definePrefab } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';
import { dashCard } from '../../../../kit/hud/dashCard';

export default definePrefab(() => dashCard({ availableInRooms: [rooms.officeTrophy] }));
