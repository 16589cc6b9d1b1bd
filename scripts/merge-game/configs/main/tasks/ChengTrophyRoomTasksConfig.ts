import { orders } from './orders';

export const ChengTrophyRoomTasksConfig = orders(`
  garden-tool-5 | repair-tool-4 + toilet-paper-4 | plant-flower-4 | tree-apple-4 |
  crane-plumbing-5 + shop-furniture-5 extra | repair-tool-4 | toilet-paper-5 | cleaning-tool-5 |
  crane-plumbing-4 | cleaning-detergent-5 | cleaning-tool-5 | shop-storage-4 |
  garden-tool-4 + tree-apple-4 | plant-flower-4 | garden-statue-4 | garden-tool-5 |
  tree-apple-4 + plant-flower-4 | toilet-paper-4 | cleaning-tool-4 | repair-tool-6 + tree-apple-4 extra |
  garden-tool-4 | repair-lighting-5 | toilet-paper-4 | repair-tool-4 | plant-flower-5 |
  garden-tool-6 extra | garden-statue-4 | tree-apple-4 + cleaning-tool-3 + plant-flower-3 | toilet-paper-4 |
  garden-statue-4 | tree-apple-4 | garden-tool-5 | plant-flower-4 | toilet-paper-4 |
  tree-apple-4 + repair-tool-5 | crane-plumbing-4 | shop-furniture-4 + shop-storage-4 | plant-flower-4 |
  garden-tool-5 | garden-statue-4 + crane-plumbing-4 | shop-furniture-4 | plant-flower-4 | tree-apple-4 |
  garden-tool-5 | garden-statue-4 | tree-apple-4 | garden-tool-4 + plant-flower-4 | crane-plumbing-4 |
  tree-apple-4 | shop-furniture-6 + crane-plumbing-4 extra | shop-storage-4 | garden-tool-4 + tree-apple-4 |
  toilet-paper-4 | cleaning-tool-5 | cleaning-detergent-4 + toilet-paper-4 | plant-flower-4 |
  garden-tool-5 | garden-statue-5 | cleaning-tool-4 | repair-lighting-4 | garden-tool-5 |
  plant-flower-4 + repair-tool-3 + toilet-paper-3 | tree-apple-4 | tree-apple-4 |
  crane-plumbing-5 + shop-furniture-5 extra | plant-flower-4 | repair-tool-5 | tree-apple-4 |
  crane-plumbing-4 | shop-storage-5 | shop-furniture-5 | toilet-paper-4 | garden-tool-5 | crane-plumbing-4 |
  garden-statue-4
`);
