import { definePrefab } from '@quorvane/stage';
import { COUNTER, COUNTER_ROW, counter } from '#assets/kit/hud/counter';
import { rooms } from '#scripts/configs/meta/rooms';
import { ItemWindowSettings } from '#scripts/legacy/components/interface/items/interfaceItemWindowComponent';

export default definePrefab(() =>
  counter('money', 'money', {
    where: {
      unavailableInRooms: [rooms.christmasCourtyard],
      // While choosing furniture, the player needs to see the money, at its usual place.
      showWithWindows: [
        new ItemWindowSettings({
          windowName: 'miniShop',
          topWindowPosition: (COUNTER_ROW - COUNTER.height) / 2,
        }),
      ],
    },
  }),
);
