import { orders } from './orders';

export const RichladyBathroomTasksConfig = orders(`
  design-tool-3 | cleaning-tool-6 + design-tool-3 extra | design-tool-6 extra | cleaning-tool-3 |
  garden-tool-5 + garden-statue-4 | tree-apple-3 | tree-apple-3 + cleaning-tool-3 | garden-tool-4 |
  garden-statue-4 | tree-apple-3 + design-tool-3 | cleaning-tool-3 | garden-tool-4 |
  design-food-4 + tree-apple-3 | cleaning-detergent-3 | garden-statue-4 | garden-tool-5 | shop-storage-4 |
  crane-plumbing-4 | cleaning-tool-3 | plant-flower-4 | garden-tool-3 | shop-storage-4 + crane-plumbing-3 |
  cleaning-tool-4 | plant-flower-3 | crane-plumbing-4 + shop-storage-3 | plant-flower-3 | cleaning-tool-3 |
  cleaning-detergent-4 + cleaning-tool-3 | crane-plumbing-4 | plant-flower-3 | design-tool-5 |
  cleaning-tool-4 + design-tool-3 | shop-storage-3 | cleaning-tool-4 |
  shop-furniture-5 + cleaning-detergent-4 | cleaning-tool-5 | shop-storage-4 + design-tool-3 |
  shop-furniture-3 | cleaning-detergent-3 | design-food-5 | cleaning-tool-3 | design-tool-6 extra |
  shop-storage-4 | shop-furniture-4 | design-food-3 | design-tool-3 | plant-flower-4 + design-tool-3 |
  tree-apple-3 | design-tool-3 | plant-flower-4 | tree-apple-3 | garden-tool-4 + design-tool-3 |
  plant-flower-3 | garden-statue-4 | tree-apple-3 + garden-tool-3 | shop-furniture-4 | plant-flower-4 |
  design-food-5 | garden-tool-3 | shop-storage-4
`);
