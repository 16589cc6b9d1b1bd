import { orders } from './orders';

export const RichladyBathroomTasksConfig = orders(`
  garden-tool-3 | crane-plumbing-4 + cleaning-tool-5 | tree-apple-3 | garden-tool-3 |
  crane-plumbing-4 + garden-tool-3 | tree-apple-3 | crane-plumbing-4 + cleaning-tool-4 | garden-tool-5 |
  tree-apple-3 | crane-plumbing-3 | cleaning-tool-6 | cleaning-detergent-4 |
  tree-apple-3 + garden-statue-3 | shop-furniture-4 | cleaning-detergent-4 + cleaning-tool-3

  design-tool-3 | crane-plumbing-4 + design-tool-5 | shop-storage-4 | cleaning-tool-3 | crane-plumbing-4 |
  design-tool-3 | shop-storage-4 + cleaning-tool-4 | crane-plumbing-4 | design-tool-5 + shop-storage-3 |
  cleaning-tool-4 | crane-plumbing-4 | shop-furniture-3 | shop-storage-4 | cleaning-detergent-3 |
  cleaning-tool-5

  shop-storage-4 | plant-flower-4 + garden-tool-4 | tree-apple-3 + design-tool-3 | shop-storage-4 |
  plant-flower-4 + garden-tool-3 | tree-apple-3 | shop-storage-4 + plant-flower-4 | garden-tool-3 |
  tree-apple-3 + design-tool-3 | plant-flower-4 | shop-furniture-6 | shop-storage-4 |
  tree-apple-3 + garden-tool-3 | design-food-4 | design-tool-5
`);
