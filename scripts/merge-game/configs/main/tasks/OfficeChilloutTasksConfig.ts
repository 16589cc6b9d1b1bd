import { orders } from './orders';

export const OfficeChilloutTasksConfig = orders(`
  garden-tool-5 | plant-flower-4 + cleaning-tool-4 | plant-flower-4 | garden-tool-3 |
  plant-flower-4 + cleaning-tool-3 | cleaning-detergent-4 | shop-furniture-6 | cleaning-tool-3 |
  garden-tool-4 + cleaning-tool-3 | plant-flower-3 | shop-furniture-6 | cleaning-detergent-3 |
  garden-tool-5 | garden-statue-3 | shop-furniture-5

  design-tool-3 | cleaning-tool-6 | design-tool-5 | design-tool-5 | cleaning-detergent-4 | cleaning-tool-5 |
  design-food-5 + design-tool-6 | cleaning-tool-3 | cleaning-detergent-4 + cleaning-tool-3 | design-tool-3 |
  shop-furniture-6 | cleaning-tool-3 | design-food-4 + design-tool-3 | shop-furniture-3 |
  cleaning-detergent-4

  tree-apple-3 | tree-apple-3 | tree-apple-3 + garden-tool-3 | tree-apple-3 |
  garden-statue-4 + garden-tool-3 | garden-tool-4 | shop-furniture-6 | design-food-4 | tree-apple-3 |
  garden-tool-3 | shop-furniture-6 | garden-statue-3 | design-food-4 + garden-tool-3 | shop-furniture-4 |
  garden-statue-4 + garden-tool-3

  design-tool-6 | cleaning-tool-6 | garden-tool-5 + design-tool-3 | design-tool-5 |
  cleaning-tool-5 + garden-tool-3 | tree-apple-3 | tree-apple-3 | design-tool-5 |
  garden-tool-4 + cleaning-tool-3 | tree-apple-3 | garden-statue-4 | garden-tool-3 |
  cleaning-detergent-4 + cleaning-tool-3 | tree-apple-3 | design-food-5
`);
