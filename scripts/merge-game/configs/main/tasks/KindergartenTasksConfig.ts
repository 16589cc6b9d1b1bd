import { orders } from './orders';

export const KindergartenTasksConfig = orders(`
  tree-apple-4 | toilet-paper-5 | plant-flower-4 | cleaning-tool-4 | tree-apple-4 + cabinet-transport-5 |
  toilet-paper-4 | plant-flower-4 + pinata-candy-4 + sewing-curtains-3 | tree-apple-4 | toilet-paper-4 |
  cleaning-tool-5 + design-tool-4 | design-food-4 | tree-apple-4 | garden-statue-5 + garden-tool-5 extra |
  plant-flower-4 | design-tool-4 | tree-apple-4 | garden-tool-5 | plant-flower-4 | toilet-paper-4 |
  tree-apple-4 + design-tool-5 | garden-tool-4 | design-food-5 + design-tool-5 extra | tree-apple-4 |
  plant-flower-4 | toilet-paper-4 + cleaning-detergent-4 + cleaning-tool-3 | tree-apple-4 | design-tool-4 |
  cabinet-transport-5 + sewing-curtains-4 | pinata-candy-4 | toilet-paper-4 | tree-apple-4 |
  sewing-curtains-5 | toilet-paper-4 | pinata-candy-4 | cleaning-tool-7 extra | tree-apple-4 |
  cleaning-detergent-5 + toilet-paper-4 | design-tool-4 | pinata-candy-4 | sewing-curtains-5 |
  cabinet-transport-4 | tree-apple-4 | toilet-paper-5 + pinata-candy-4 | sewing-curtains-4 |
  cleaning-detergent-4 | toilet-paper-4 | tree-apple-4 + pinata-candy-4 | tree-apple-4 | toilet-paper-4 |
  cabinet-transport-6 + sewing-curtains-5 extra | pinata-candy-4 | tree-apple-4 + toilet-paper-4 |
  plant-flower-4 | garden-tool-5 | sewing-curtains-5 + pinata-candy-4 | garden-statue-4 | plant-flower-4 |
  garden-tool-5 | tree-apple-4 | toilet-paper-4 | tree-apple-4 | tree-apple-4 | toilet-paper-4 |
  pinata-candy-4 | plant-flower-5 + garden-tool-5 + garden-statue-4 extra | tree-apple-4 |
  toilet-paper-5 + plant-flower-4 | garden-tool-4 | garden-statue-4 | cleaning-tool-5 + tree-apple-4 |
  toilet-paper-4 | cleaning-detergent-4 | pinata-candy-5 + sewing-curtains-4 | cabinet-transport-4 |
  sewing-curtains-4 | tree-apple-4 | shop-furniture-5 + tree-apple-4 | plant-flower-4 | garden-tool-4 |
  cleaning-tool-5 + toilet-paper-5 + tree-apple-4 extra | toilet-paper-4 |
  cleaning-detergent-5 + cleaning-tool-5 extra | crane-plumbing-4 | shop-furniture-4 |
  toilet-paper-5 + tree-apple-4 | shop-storage-4 | crane-plumbing-4 | design-tool-5 | design-food-4 |
  shop-furniture-4 | tree-apple-4 | cleaning-tool-5 + tree-apple-4 | toilet-paper-4 | crane-plumbing-4 |
  shop-furniture-5 + shop-storage-5 + tree-apple-4 extra | shop-furniture-5 | crane-plumbing-5 |
  garden-statue-4 | garden-tool-4 | cleaning-detergent-5 | cleaning-tool-5 | toilet-paper-4 | tree-apple-4 |
  crane-plumbing-4 | garden-tool-4
`);
