import { orders } from './orders';

export const MotorHomeTasksConfig = orders(`
  garden-tool-5 | tree-apple-4 + shop-furniture-4 | crane-plumbing-4 | toilet-paper-4 |
  garden-tool-7 extra | garden-statue-5 | plant-flower-4 + tree-apple-4 + shop-furniture-3 |
  cleaning-tool-4 | garden-statue-4 | plant-flower-5 + tree-apple-4 | crane-plumbing-4 | shop-furniture-4 |
  cleaning-detergent-5 + cleaning-tool-5 extra | toilet-paper-4 | tree-apple-4 | cleaning-tool-5 |
  toilet-paper-4 + tree-apple-4 + plant-flower-3 | toilet-paper-4 | cleaning-tool-4 | garden-tool-7 extra |
  garden-statue-5 | plant-flower-5 + tree-apple-4 | toilet-paper-4 | tree-apple-4 | garden-statue-5 |
  shop-furniture-4 | shop-storage-4 | crane-plumbing-5 | tree-apple-4 | plant-flower-4 | shop-furniture-4 |
  toilet-paper-5 + tree-apple-4 | crane-plumbing-4 | shop-furniture-4 |
  garden-statue-6 + garden-tool-6 extra | garden-tool-5 | plant-flower-5 + tree-apple-4 | crane-plumbing-4 |
  plant-flower-4 | garden-tool-5 + design-tool-4 | tree-apple-4 | cleaning-tool-4 |
  plant-flower-5 + cleaning-detergent-4 | toilet-paper-4 | tree-apple-4 | tree-apple-4 | toilet-paper-5 |
  garden-tool-4 | tree-apple-4 | cleaning-tool-6 + shop-furniture-5 extra | toilet-paper-4 |
  cleaning-detergent-5 | tree-apple-4 | cleaning-tool-4 | crane-plumbing-5 | toilet-paper-4 |
  shop-furniture-4 | plant-flower-5 + shop-storage-4 | garden-tool-4 | crane-plumbing-4 | toilet-paper-4 |
  tree-apple-4 + cleaning-tool-4 + plant-flower-3 | toilet-paper-4 | shop-furniture-4 |
  design-tool-6 + design-food-5 extra | plant-flower-4 | tree-apple-4 + toilet-paper-4 + shop-storage-3 |
  cleaning-tool-4 | tree-apple-4 | design-tool-4 + cleaning-detergent-4 + cleaning-tool-3 | toilet-paper-4 |
  design-food-4 | design-tool-4 + tree-apple-4 + cleaning-tool-3 | crane-plumbing-4 | shop-furniture-4 |
  toilet-paper-4 | crane-plumbing-5 + shop-furniture-5 extra | shop-storage-4 | repair-lighting-4 |
  tree-apple-4 + crane-plumbing-5 | shop-furniture-5 | shop-storage-5 + cleaning-tool-4 | toilet-paper-4 |
  crane-plumbing-4 | repair-lighting-5 | repair-tool-5 | shop-furniture-4 |
  cleaning-detergent-5 + cleaning-tool-5 extra | toilet-paper-4 | repair-tool-4 | toilet-paper-4 |
  cleaning-tool-5 | toilet-paper-4 | shop-furniture-4 | repair-tool-7 extra | repair-lighting-5 |
  plant-flower-5 + garden-tool-5 extra | garden-statue-4 | toilet-paper-4 | crane-plumbing-5 |
  shop-furniture-4 | garden-tool-5 | garden-statue-5 | plant-flower-4 | tree-apple-4 | tree-apple-4 |
  garden-tool-5 | toilet-paper-4 | shop-furniture-4 |
  repair-lighting-5 + crane-plumbing-5 + shop-storage-4 extra | repair-tool-4 |
  shop-furniture-5 + tree-apple-4 | crane-plumbing-4 | cleaning-tool-4 |
  garden-tool-4 + shop-storage-4 + repair-tool-3 | toilet-paper-4 | plant-flower-4 | garden-statue-5 |
  garden-tool-5 | plant-flower-4 | garden-tool-5 | plant-flower-5 | tree-apple-4 | garden-tool-5 |
  tree-apple-4 + garden-statue-5 | plant-flower-4 | crane-plumbing-5 | shop-furniture-5 | garden-tool-5 |
  tree-apple-4 + shop-storage-4 | crane-plumbing-4 | shop-furniture-4 | toilet-paper-5 + cleaning-tool-4 |
  cleaning-detergent-4 | repair-tool-4
`);
