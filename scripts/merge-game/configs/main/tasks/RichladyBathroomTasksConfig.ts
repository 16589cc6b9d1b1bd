import { orders } from './orders';

export const RichladyBathroomTasksConfig = orders(`
  cleaning-detergent-3 + design-tool-3 + cleaning-tool-2 | garden-statue-5 + cleaning-tool-3 |
  garden-tool-5 | garden-tool-7 | cleaning-tool-5 + design-food-3 + shop-furniture-3 |
  garden-statue-3 + cleaning-detergent-4 | cleaning-tool-3 | tree-apple-2 |
  cleaning-tool-5 + crane-plumbing-3 | shop-furniture-2 | cleaning-detergent-3 | tree-apple-3 |
  garden-statue-2 + crane-plumbing-3 | cleaning-tool-2 + design-tool-5 | garden-statue-6

  design-tool-6 | design-tool-5 + shop-storage-2 | crane-plumbing-4 | design-tool-6 |
  design-tool-3 + shop-furniture-2 + cleaning-detergent-4 | crane-plumbing-2 + shop-furniture-5 |
  cleaning-detergent-3 | garden-tool-4 | shop-storage-2 | cleaning-tool-6 |
  plant-flower-2 + shop-storage-2 | shop-storage-4 + cleaning-tool-2 | plant-flower-4 | design-food-4 |
  crane-plumbing-4

  tree-apple-2 | design-food-5 + cleaning-detergent-5 | tree-apple-3 | shop-furniture-2 |
  garden-tool-4 + plant-flower-2 | design-food-5 | shop-furniture-6 | garden-tool-7 | garden-statue-2 |
  garden-tool-5 + design-food-5 + cleaning-tool-3 | shop-furniture-3 + design-food-5 + garden-statue-2 |
  garden-tool-3 | cleaning-tool-2 + garden-tool-2 | shop-storage-4 | design-tool-7
`);
