import { orders } from './orders';

export const ArabBazaarTasksConfig = orders(`
  pinata-candy-4 | plant-flower-5 + tree-apple-4 | sewing-curtains-4 | pinata-candy-4 |
  tree-apple-4 + plant-flower-5 + garden-tool-6 extra | garden-statue-4 | sewing-curtains-5 |
  pinata-candy-4 | tree-apple-4 | garden-tool-4 + garden-statue-4 + plant-flower-3 | sewing-curtains-4 |
  pinata-candy-4 | tree-apple-4 | design-tool-4 | garden-tool-4 | tree-apple-4 |
  pinata-candy-5 + sewing-curtains-4 | plant-flower-4 | garden-tool-5 | tree-apple-4 + garden-statue-5 |
  garden-tool-5 | plant-flower-5 | sewing-curtains-4 | cabinet-transport-5 | pinata-candy-5 + tree-apple-4 |
  garden-statue-4 | sewing-curtains-4 | cabinet-transport-5 + garden-tool-4 | tree-apple-4 |
  pinata-candy-4 | tree-apple-4 | sewing-curtains-4 + garden-tool-4 + plant-flower-3 | pinata-candy-4 |
  cabinet-transport-4 | sewing-curtains-6 + tree-apple-4 extra | pinata-candy-4 |
  garden-tool-5 + garden-statue-4 | cabinet-transport-4 | design-tool-4 |
  pinata-candy-4 + design-food-4 + design-tool-3 | repair-tool-4 | repair-lighting-4 |
  repair-tool-4 + plant-flower-4 + garden-tool-3 | garden-statue-4 | design-food-4 | design-tool-5 |
  garden-tool-5 + plant-flower-4 | tree-apple-4 | tree-apple-4 | repair-tool-7 extra | repair-lighting-4 |
  design-tool-4 + plant-flower-4 + garden-tool-3 | tree-apple-4 | repair-lighting-4 |
  pinata-candy-5 + sewing-curtains-4 | cabinet-transport-4 | sewing-curtains-4 |
  garden-statue-4 + garden-tool-5 + pinata-candy-3 extra | cabinet-transport-4 | sewing-curtains-4 |
  garden-tool-4 | design-tool-5 | tree-apple-4 | repair-lighting-4 | design-food-6 + design-tool-6 extra |
  design-tool-5 | cabinet-transport-5 | repair-tool-4 | garden-tool-4 | garden-statue-5 | plant-flower-4 |
  garden-tool-5 | repair-tool-5 | design-tool-5 | repair-lighting-4 | garden-tool-4 | plant-flower-5 |
  tree-apple-4 | cleaning-tool-4 | design-tool-6 + toilet-paper-5 extra | cleaning-detergent-4 |
  tree-apple-4 + cleaning-tool-5 | garden-tool-4 | toilet-paper-4 | design-food-5 + design-tool-5 extra |
  cleaning-detergent-4 | cleaning-tool-4 | pinata-candy-5 | sewing-curtains-4 | sewing-curtains-4 |
  tree-apple-4 | toilet-paper-5 | cleaning-tool-5 | pinata-candy-4 |
  sewing-curtains-6 + cabinet-transport-5 extra | toilet-paper-4 |
  pinata-candy-4 + cleaning-tool-4 + cabinet-transport-3 | cleaning-detergent-4 | sewing-curtains-4 |
  pinata-candy-4 + cabinet-transport-5 + design-tool-3 extra | garden-tool-4 | sewing-curtains-4 |
  tree-apple-4 | plant-flower-4 | pinata-candy-4 | pinata-candy-4 |
  tree-apple-4 + garden-tool-4 + cabinet-transport-3 | plant-flower-4 | sewing-curtains-4 |
  tree-apple-4 + pinata-candy-5 | cabinet-transport-4 | garden-tool-5 + garden-statue-4 | plant-flower-4 |
  garden-tool-5 | cleaning-tool-5 + sewing-curtains-4 | cabinet-transport-5 | pinata-candy-4 |
  garden-statue-5 | plant-flower-4 | sewing-curtains-4 | garden-tool-5 |
  sewing-curtains-5 + cabinet-transport-5 extra | pinata-candy-4 | plant-flower-4 |
  garden-tool-6 + sewing-curtains-5 extra | cabinet-transport-4 | pinata-candy-5 + garden-statue-4 |
  tree-apple-4 | cleaning-detergent-4 | plant-flower-5 | garden-tool-4 | tree-apple-4 | garden-statue-5 |
  cleaning-tool-4 | garden-tool-5 | tree-apple-4 | garden-tool-5 | plant-flower-4 | pinata-candy-4 |
  toilet-paper-6 + tree-apple-4 extra | cleaning-tool-4 | sewing-curtains-5 | cabinet-transport-5 |
  pinata-candy-4 | toilet-paper-5 | cleaning-tool-4 | sewing-curtains-4 |
  cabinet-transport-5 + cleaning-detergent-4 | pinata-candy-4 | plant-flower-4 | tree-apple-4 |
  garden-tool-5 + plant-flower-4 | tree-apple-4 | garden-statue-4 |
  shop-furniture-6 + crane-plumbing-5 extra | plant-flower-4 |
  cleaning-tool-4 + tree-apple-4 + shop-storage-3 | garden-tool-4 | design-tool-4 |
  cleaning-detergent-5 + cleaning-tool-5 extra | toilet-paper-4 | toilet-paper-4 | shop-storage-5 |
  shop-furniture-5 | crane-plumbing-4 | cleaning-tool-5 | crane-plumbing-5 | shop-furniture-4 |
  toilet-paper-4 | tree-apple-4 + cleaning-tool-5 | toilet-paper-4 | plant-flower-5 | garden-tool-5 |
  tree-apple-4 | garden-statue-5 + garden-tool-5 extra | plant-flower-4 | toilet-paper-4 |
  tree-apple-4 + design-food-4 + design-tool-3 | cleaning-detergent-4 | cleaning-tool-4 | design-tool-4 |
  tree-apple-4 + cleaning-tool-4 | toilet-paper-4 | toilet-paper-4 | shop-furniture-7 extra |
  shop-storage-4 | crane-plumbing-5 + garden-tool-4 | crane-plumbing-4 | tree-apple-4 | plant-flower-5 |
  garden-tool-5 | garden-statue-4 | shop-storage-5 + crane-plumbing-4 | tree-apple-4 | garden-tool-5 |
  crane-plumbing-4 | tree-apple-4 + toilet-paper-4 | garden-tool-4 | plant-flower-4 |
  crane-plumbing-6 + shop-furniture-5 extra | tree-apple-4 | design-tool-5 | toilet-paper-4 |
  cleaning-tool-4 | garden-statue-5 | garden-tool-5 | cleaning-detergent-4 | design-food-5 | design-tool-5 |
  toilet-paper-4
`);
