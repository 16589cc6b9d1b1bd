import { orders } from './orders';

export const DetectiveRoomTasksConfig = orders(`
  tree-apple-4 | toilet-paper-5 | cleaning-tool-4 | crane-plumbing-4 | shop-furniture-7 extra |
  tree-apple-4 | crane-plumbing-5 | toilet-paper-4 | shop-storage-4 |
  cleaning-tool-4 + tree-apple-4 + crane-plumbing-3 | toilet-paper-4 | shop-storage-4 | plant-flower-5 |
  garden-tool-5 | garden-statue-4 | tree-apple-4 | crane-plumbing-5 | tree-apple-4 | garden-tool-4 |
  cleaning-tool-6 + toilet-paper-5 extra | cleaning-detergent-4 | tree-apple-4 | plant-flower-4 |
  garden-tool-5 | garden-statue-5 | toilet-paper-4 | tree-apple-4 | plant-flower-5 + garden-tool-5 extra |
  crane-plumbing-4 | shop-furniture-4 | tree-apple-4 | crane-plumbing-5 + garden-tool-4 | tree-apple-4 |
  shop-storage-4 | toilet-paper-6 + cleaning-tool-5 extra | toilet-paper-4 | tree-apple-4 |
  cleaning-detergent-4 | plant-flower-4 | garden-tool-6 extra | garden-statue-4 | cleaning-tool-4 |
  tree-apple-4 | plant-flower-4 | toilet-paper-4 | tree-apple-4 | tree-apple-4 + garden-tool-4 |
  plant-flower-4 | garden-statue-4 | cleaning-tool-6 + toilet-paper-5 extra | tree-apple-4 |
  cleaning-detergent-5 + garden-tool-4 | plant-flower-4 | garden-statue-4 | tree-apple-4 + garden-tool-5 |
  toilet-paper-4 | plant-flower-4 | shop-furniture-4 + garden-statue-4 + garden-tool-3 | design-tool-4 |
  design-food-4 | tree-apple-4 | garden-tool-5 + plant-flower-4 | tree-apple-4 | design-tool-4 |
  cleaning-tool-7 extra | toilet-paper-4 | cleaning-detergent-5 | tree-apple-4 | toilet-paper-4 |
  plant-flower-5 + garden-tool-6 extra | garden-statue-4 | design-tool-4 | toilet-paper-5 + tree-apple-4 |
  garden-tool-4 | garden-statue-4 | tree-apple-4 | toilet-paper-5 + tree-apple-4 | plant-flower-4 |
  garden-tool-4 | repair-tool-7 extra | repair-lighting-4 | toilet-paper-5 + tree-apple-4 |
  cleaning-detergent-4 | plant-flower-4 | garden-tool-5 + garden-statue-4 | repair-lighting-4 |
  garden-tool-5 | tree-apple-4 + plant-flower-4 + garden-statue-3 | cleaning-tool-4 | cleaning-detergent-4 |
  tree-apple-4 | toilet-paper-5 | cleaning-tool-4 | garden-tool-4 |
  garden-statue-5 + tree-apple-4 + garden-tool-5 extra | cleaning-tool-4 | plant-flower-5 | garden-tool-5 |
  tree-apple-4 | toilet-paper-4 + repair-lighting-4 + plant-flower-3 | garden-statue-4 | tree-apple-4 |
  repair-tool-4 + garden-tool-4 + plant-flower-3 | repair-lighting-4 | repair-tool-4 | tree-apple-4 |
  tree-apple-4 + garden-tool-4 + repair-tool-3 | plant-flower-4 | toilet-paper-4 |
  tree-apple-4 + cleaning-tool-5 + cleaning-detergent-4 extra | toilet-paper-4 |
  repair-tool-5 + tree-apple-4 | cleaning-tool-4 | repair-lighting-4 | crane-plumbing-5 + shop-furniture-4 |
  shop-storage-4 | toilet-paper-4 | garden-statue-5 + garden-tool-6 extra | plant-flower-4 |
  shop-furniture-4
`);
