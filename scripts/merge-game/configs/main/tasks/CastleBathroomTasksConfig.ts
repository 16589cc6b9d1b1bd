import { orders } from './orders';

export const CastleBathroomTasksConfig = orders(`
  garden-tool-4 | sewing-curtains-5 | cabinet-transport-5 | pinata-candy-4 |
  toilet-paper-5 + cleaning-tool-5 extra | sewing-curtains-4 | cabinet-transport-4 + pinata-candy-4 |
  toilet-paper-4 | plant-flower-4 | tree-apple-4 | garden-tool-4 | tree-apple-4 |
  cleaning-tool-4 + sewing-curtains-4 | pinata-candy-4 | plant-flower-4 | garden-tool-6 extra |
  garden-statue-5 | plant-flower-4 | tree-apple-4 | sewing-curtains-6 + cabinet-transport-5 extra |
  pinata-candy-4 | garden-tool-4 + plant-flower-4 | tree-apple-4 | cabinet-transport-4 |
  pinata-candy-4 + toilet-paper-3 + garden-statue-3 | tree-apple-4 | design-tool-4 |
  cleaning-detergent-4 + cleaning-tool-4 | toilet-paper-4 | pinata-candy-4 | toilet-paper-4 |
  tree-apple-4 + cleaning-tool-3 + plant-flower-3 | cabinet-transport-4 | toilet-paper-4 |
  garden-statue-6 + garden-tool-6 extra | garden-tool-6 extra | plant-flower-4 + cleaning-tool-4 |
  tree-apple-4 | garden-tool-5 | cleaning-detergent-4 + plant-flower-4 | pinata-candy-4 |
  sewing-curtains-4 | cabinet-transport-4 + garden-tool-3 + cleaning-tool-3 | pinata-candy-4 |
  sewing-curtains-4 | cabinet-transport-4 | pinata-candy-4 + sewing-curtains-3 + garden-tool-3 |
  cleaning-tool-4 | plant-flower-4 | tree-apple-4 + sewing-curtains-4 | cabinet-transport-5 |
  pinata-candy-4 + tree-apple-4 | garden-tool-4 | sewing-curtains-4 | toilet-paper-4 + cleaning-tool-4 |
  pinata-candy-4 | tree-apple-4 | cleaning-detergent-5 | toilet-paper-4 | cleaning-tool-5 | toilet-paper-4 |
  cleaning-tool-5 | sewing-curtains-4 | toilet-paper-4 | pinata-candy-5 + cabinet-transport-5 extra |
  sewing-curtains-4 | pinata-candy-4 + toilet-paper-4 | cabinet-transport-4 | tree-apple-4 |
  plant-flower-4 + sewing-curtains-4 | tree-apple-4 | plant-flower-4 | design-food-5 | design-tool-5 |
  design-tool-5 | crane-plumbing-4 | tree-apple-4 + shop-furniture-3 + design-tool-3 | crane-plumbing-4 |
  toilet-paper-4 | garden-tool-6 + garden-statue-4 extra | shop-furniture-4 | crane-plumbing-5 |
  tree-apple-4 | plant-flower-4 | design-tool-4 + cleaning-tool-4 | toilet-paper-4 | crane-plumbing-4 |
  cleaning-detergent-4 + cleaning-tool-3 + garden-statue-3 | toilet-paper-4 | garden-tool-4 |
  cleaning-tool-4 | crane-plumbing-4 + toilet-paper-4 | shop-furniture-4 | garden-statue-4 |
  plant-flower-5 + garden-tool-4 | cleaning-tool-4 | cleaning-detergent-5 | toilet-paper-4 |
  cleaning-tool-5 | plant-flower-4 + garden-tool-5 | tree-apple-4 | toilet-paper-4 | garden-statue-5 |
  plant-flower-4 | garden-tool-5 | cleaning-tool-5 | toilet-paper-4 + tree-apple-4 | garden-tool-4 |
  plant-flower-4 | crane-plumbing-5 + toilet-paper-5 extra | tree-apple-4 |
  cleaning-tool-4 + garden-tool-4 | crane-plumbing-4 | shop-furniture-5 |
  shop-storage-4 + shop-furniture-3 + plant-flower-3 | crane-plumbing-4 | design-food-4 | design-tool-5 |
  shop-storage-4 | shop-furniture-4
`);
