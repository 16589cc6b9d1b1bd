import { orders } from './orders';

export const OfficeChilloutTasksConfig = orders(`
  garden-tool-4 + cleaning-tool-2 | garden-tool-5 | design-food-5 | design-tool-5 | design-food-4 |
  garden-statue-3 + cleaning-tool-2 | cleaning-tool-3 + cleaning-detergent-4 | garden-tool-3 |
  cleaning-tool-4 | cleaning-tool-4 | cleaning-detergent-4 + garden-statue-2 | garden-tool-4 |
  plant-flower-3 | shop-furniture-5 | garden-tool-2 + cleaning-tool-2

  cleaning-detergent-3 | cleaning-detergent-3 + garden-tool-3 | cleaning-detergent-2 |
  shop-furniture-3 + design-tool-6 | design-food-6 | tree-apple-2 | tree-apple-3 | shop-furniture-5 |
  design-food-4 | design-food-3 + cleaning-detergent-2 + design-tool-3 | cleaning-detergent-5 |
  shop-furniture-4 + cleaning-tool-4 + design-food-4 | cleaning-detergent-2 |
  design-food-5 + garden-tool-4 | cleaning-tool-6

  tree-apple-3 | cleaning-tool-5 | cleaning-tool-6 | cleaning-detergent-2 | shop-furniture-3 |
  shop-furniture-2 | cleaning-tool-5 + shop-furniture-4 | garden-statue-5 | design-food-3 |
  design-food-2 + garden-tool-5 | design-food-5 | cleaning-tool-3 | cleaning-tool-5 | shop-furniture-3 |
  cleaning-detergent-2

  cleaning-detergent-4 + design-food-3 | design-food-3 + cleaning-tool-4 | cleaning-detergent-5 |
  design-food-6 | garden-tool-3 + garden-statue-2 + design-tool-7 | tree-apple-2 | cleaning-tool-5 |
  garden-tool-3 + design-food-4 | garden-statue-4 | cleaning-tool-6 | design-food-2 + design-tool-6 |
  design-tool-5 | shop-furniture-3 | garden-tool-4 | design-tool-4 + shop-furniture-4 + design-food-3
`);
