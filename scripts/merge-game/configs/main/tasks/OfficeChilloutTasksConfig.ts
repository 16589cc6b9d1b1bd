import { orders } from './orders';

export const OfficeChilloutTasksConfig = orders(`
  plant-flower-4 | garden-tool-5 | cleaning-tool-4 | design-tool-3 | plant-flower-4 | design-tool-3 |
  garden-tool-4 + cleaning-tool-3 | plant-flower-4 | garden-statue-3 | design-tool-4 + garden-tool-3 |
  design-food-4 | design-tool-3 | plant-flower-4 + cleaning-detergent-3 | cleaning-tool-4 | design-food-4 |
  tree-apple-3 | tree-apple-3 + cleaning-tool-3 | garden-tool-4 | tree-apple-3 |
  shop-furniture-5 + cleaning-detergent-4 | cleaning-tool-3 | garden-tool-5 | cleaning-tool-3 |
  tree-apple-3 | shop-furniture-5 | cleaning-detergent-4 | cleaning-tool-5 | garden-tool-5 | tree-apple-3 |
  cleaning-tool-3 | cleaning-tool-3 | cleaning-tool-4 + design-food-3 | shop-furniture-3 |
  cleaning-detergent-4 | cleaning-tool-6 extra | shop-furniture-3 | design-food-4 + cleaning-detergent-3 |
  cleaning-tool-3 | cleaning-detergent-4 | shop-furniture-5 | cleaning-tool-5 | design-food-4 |
  shop-furniture-4 + cleaning-detergent-3 | cleaning-tool-3 | design-food-4 | design-tool-3 |
  design-tool-6 + tree-apple-3 extra | design-tool-6 extra | garden-statue-3 |
  tree-apple-3 + design-tool-6 extra | garden-statue-3 | design-food-4 + tree-apple-3 | garden-tool-4 |
  shop-furniture-4 | garden-statue-4 + design-food-3 | tree-apple-3 | garden-tool-4 |
  shop-furniture-4 + garden-statue-3 | design-food-3 | garden-tool-3 | cleaning-tool-3 |
  design-tool-6 + cleaning-tool-3 extra | design-tool-3 | tree-apple-3 | tree-apple-3 + design-tool-5 |
  cleaning-tool-3 | cleaning-detergent-4 + cleaning-tool-3 | tree-apple-3 | design-tool-3 | garden-tool-5 |
  garden-statue-3 | cleaning-detergent-4 | design-food-5 | tree-apple-3 | garden-tool-4
`);
