import { orders } from './orders';

export const ArtistGirlroomTasksConfig = orders(`
  cleaning-detergent-3 | toilet-paper-4 + plant-flower-4 | crane-plumbing-4 | cleaning-detergent-3 |
  toilet-paper-4 | plant-flower-3 | crane-plumbing-4 | cleaning-detergent-3 |
  toilet-paper-4 + plant-flower-3 | crane-plumbing-4 | garden-statue-4 | toilet-paper-4 |
  cleaning-detergent-4 | crane-plumbing-4 | garden-statue-4

  repair-tool-3 | shop-storage-4 | toilet-paper-4 | cleaning-detergent-4 | repair-tool-5 | shop-storage-3 |
  toilet-paper-4 + cleaning-detergent-4 | repair-tool-4 | shop-storage-4 | toilet-paper-4 |
  cleaning-detergent-4 + toilet-paper-4 | shop-storage-3 | cleaning-tool-5 | cleaning-detergent-4 |
  repair-lighting-4 + repair-tool-3

  toilet-paper-4 | repair-tool-5 + cleaning-detergent-4 | toilet-paper-4 + shop-storage-3 | toilet-paper-3 |
  toilet-paper-4 + cleaning-detergent-3 | repair-tool-3 | cleaning-tool-6 | cleaning-detergent-3 |
  shop-storage-4 + repair-tool-3 | repair-lighting-3 | cleaning-tool-5 + shop-storage-4 |
  cleaning-detergent-3 | repair-lighting-4 + repair-tool-3 | cleaning-tool-3 |
  shop-storage-4 + repair-lighting-3
`);
