import { orders } from './orders';

export const ArtistGirlroomTasksConfig = orders(`
  design-tool-3 | toilet-paper-4 + design-tool-3 | plant-flower-4 | design-tool-6 extra | plant-flower-4 |
  toilet-paper-3 | garden-statue-4 + cleaning-detergent-3 | toilet-paper-4 | plant-flower-4 |
  cleaning-tool-5 | design-tool-3 | cleaning-detergent-4 | toilet-paper-4 | plant-flower-4 |
  cleaning-tool-4 | toilet-paper-3 | toilet-paper-4 | shop-storage-3 | toilet-paper-3 |
  cleaning-detergent-4 + cleaning-tool-4 | garden-statue-4 | garden-tool-5 | toilet-paper-4 |
  shop-storage-4 | cleaning-tool-5 | cleaning-detergent-3 | garden-tool-4 |
  garden-statue-4 + garden-tool-3 | garden-tool-3 | cleaning-tool-4 | toilet-paper-3 |
  toilet-paper-4 + repair-tool-3 | toilet-paper-4 | repair-lighting-3 | cleaning-tool-6 extra |
  cleaning-detergent-3 | repair-tool-4 + toilet-paper-3 | cleaning-detergent-3 | repair-lighting-4 |
  repair-tool-5 + cleaning-tool-3 | shop-storage-4 | cleaning-detergent-4 |
  repair-lighting-4 + repair-tool-3 | cleaning-tool-3 | shop-storage-3
`);
