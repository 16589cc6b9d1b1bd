import { orders } from './orders';

export const RobinRoomTasksConfig = orders(`
  tree-apple-4 | toilet-paper-4 + sewing-curtains-4 + pinata-candy-3 | tree-apple-4 | cabinet-transport-4 |
  plant-flower-5 + garden-tool-5 + garden-statue-4 extra | garden-tool-5 | tree-apple-4 + plant-flower-4 |
  sewing-curtains-4 | toilet-paper-4 | garden-statue-5 + garden-tool-5 extra | tree-apple-4 |
  pinata-candy-4 | cabinet-transport-5 | design-food-4 | design-tool-4 | tree-apple-4 |
  tree-apple-4 + garden-tool-4 + plant-flower-3 | tree-apple-4 | cabinet-transport-4 |
  pinata-candy-5 + sewing-curtains-5 extra | design-tool-4 | tree-apple-4 + garden-tool-4 + pinata-candy-3 |
  sewing-curtains-4 | plant-flower-4 | garden-statue-5 + garden-tool-5 extra | toilet-paper-4 |
  toilet-paper-4 | cleaning-tool-5 + plant-flower-4 | cleaning-detergent-4 | garden-tool-4 | tree-apple-4 |
  garden-tool-4 + tree-apple-4 + toilet-paper-3 | plant-flower-4 | garden-tool-5 |
  garden-statue-6 + garden-tool-6 extra | tree-apple-4 | plant-flower-5 + garden-tool-5 extra |
  cleaning-tool-4 | toilet-paper-4 | tree-apple-4 + plant-flower-4 | pinata-candy-4 | cabinet-transport-4 |
  sewing-curtains-5 | toilet-paper-4 | pinata-candy-4 | garden-tool-5 | tree-apple-4 | plant-flower-4 |
  sewing-curtains-4 | cabinet-transport-7 extra | pinata-candy-4 | tree-apple-4 | garden-tool-4 |
  sewing-curtains-4 | plant-flower-4 + pinata-candy-4 + toilet-paper-3 | tree-apple-4 | sewing-curtains-4 |
  design-food-5 | design-tool-5 | pinata-candy-4 | pinata-candy-4 | tree-apple-4 + design-tool-4 |
  sewing-curtains-4 | sewing-curtains-4 | pinata-candy-5 | tree-apple-4 | design-tool-5 + toilet-paper-4 |
  cleaning-tool-4 | sewing-curtains-4 | tree-apple-4 + cleaning-detergent-4 | toilet-paper-4 |
  cleaning-tool-4 | plant-flower-5 + garden-tool-5 extra | garden-statue-4 | tree-apple-4 | garden-tool-4 |
  tree-apple-4 + shop-furniture-4 | crane-plumbing-4 | toilet-paper-4 | garden-tool-6 + tree-apple-4 extra |
  shop-furniture-4 | garden-statue-5 + plant-flower-4 | toilet-paper-4 | cleaning-tool-5 |
  tree-apple-4 + cleaning-detergent-4 | crane-plumbing-4 | toilet-paper-4 | cleaning-tool-5 |
  shop-furniture-4 | plant-flower-4 | tree-apple-4 | garden-tool-5 | plant-flower-4 | toilet-paper-4 |
  shop-furniture-6 + tree-apple-4 extra | crane-plumbing-4 |
  plant-flower-4 + shop-storage-4 + garden-tool-3 | toilet-paper-4 | cleaning-tool-4 |
  cleaning-detergent-5 + cleaning-tool-5 extra | shop-storage-4 | crane-plumbing-4 | shop-furniture-5 |
  toilet-paper-4 | garden-statue-4
`);
