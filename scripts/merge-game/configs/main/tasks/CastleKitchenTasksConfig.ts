import { orders } from './orders';

export const CastleKitchenTasksConfig = orders(`
  tree-apple-4 | crane-plumbing-5 | shop-furniture-4 | cleaning-tool-4 |
  repair-tool-5 + cleaning-detergent-5 + toilet-paper-4 extra | cleaning-tool-5 | tree-apple-4 |
  shop-furniture-4 | repair-lighting-4 | toilet-paper-5 | cleaning-tool-5 | shop-storage-4 | repair-tool-5 |
  cleaning-detergent-4 | toilet-paper-4 | cleaning-tool-4 | shop-furniture-5 | toilet-paper-4 |
  cleaning-tool-4 | garden-tool-6 + garden-statue-5 extra | plant-flower-4 |
  toilet-paper-4 + cleaning-tool-4 + garden-tool-3 | plant-flower-4 | cleaning-detergent-4 |
  repair-lighting-5 | repair-tool-5 | toilet-paper-4 | shop-furniture-5 + crane-plumbing-4 | repair-tool-4 |
  shop-storage-4 | cleaning-tool-4 | crane-plumbing-4 + toilet-paper-4 + repair-tool-3 | plant-flower-4 |
  tree-apple-4 | cleaning-tool-7 extra | toilet-paper-4 | cleaning-detergent-5 + garden-tool-4 |
  tree-apple-4 | repair-tool-4 | toilet-paper-5 | crane-plumbing-4 | shop-furniture-4 | garden-tool-5 |
  garden-statue-4 | toilet-paper-4 | tree-apple-4 | toilet-paper-5 + crane-plumbing-4 | shop-furniture-4 |
  garden-tool-4 | cleaning-tool-6 + toilet-paper-5 extra | cleaning-detergent-4 |
  tree-apple-4 + plant-flower-4 + garden-tool-3 | toilet-paper-4 | garden-statue-4 |
  tree-apple-4 + plant-flower-4 | crane-plumbing-4 | shop-furniture-4 | shop-storage-5 + garden-tool-4 |
  shop-furniture-5 | crane-plumbing-4 | toilet-paper-4 | tree-apple-4 | garden-tool-4 | crane-plumbing-4 |
  shop-furniture-6 + toilet-paper-5 extra | cleaning-tool-4 | tree-apple-4 | crane-plumbing-4 |
  cleaning-detergent-4 | shop-storage-5 | shop-furniture-4 | cleaning-tool-4 |
  crane-plumbing-5 + toilet-paper-4 | plant-flower-4 | cleaning-detergent-4 | sewing-curtains-4 |
  crane-plumbing-4 + cleaning-tool-4 + shop-furniture-3 | cabinet-transport-4 | toilet-paper-4 |
  sewing-curtains-5 + pinata-candy-5 + cabinet-transport-5 extra | shop-furniture-4 | crane-plumbing-5 |
  sewing-curtains-4 | pinata-candy-4 | toilet-paper-5 | cleaning-tool-4 | cleaning-detergent-4 |
  repair-lighting-5 | repair-tool-5 | repair-tool-5 | cleaning-tool-4 |
  repair-tool-4 + shop-furniture-4 + sewing-curtains-3 | cabinet-transport-4 | crane-plumbing-4 |
  toilet-paper-6 + cleaning-tool-5 extra | cleaning-detergent-4 | pinata-candy-5 + sewing-curtains-4 |
  cabinet-transport-4 | cleaning-tool-4 | shop-furniture-4 + pinata-candy-4 + sewing-curtains-3 |
  cabinet-transport-4 | shop-storage-4 | crane-plumbing-5 + shop-furniture-4 | repair-tool-4 |
  sewing-curtains-4 | shop-furniture-4 | pinata-candy-5 | cabinet-transport-5 | sewing-curtains-4 |
  cleaning-tool-7 extra | toilet-paper-4 | cleaning-detergent-5 + cabinet-transport-4 | sewing-curtains-4 |
  pinata-candy-4 | toilet-paper-5 + crane-plumbing-4 | shop-furniture-5 | sewing-curtains-4 |
  shop-storage-5 | toilet-paper-4 | crane-plumbing-4 | shop-furniture-4 |
  sewing-curtains-5 + cabinet-transport-5 extra | pinata-candy-4 | toilet-paper-4 |
  shop-furniture-6 + crane-plumbing-5 extra | sewing-curtains-4 | pinata-candy-5 + cabinet-transport-4 |
  shop-storage-4 | crane-plumbing-4 | toilet-paper-5 | sewing-curtains-4 | cleaning-tool-4 |
  cleaning-detergent-5 | cleaning-tool-5 | toilet-paper-4 | toilet-paper-4 | cleaning-tool-5 |
  sewing-curtains-4 | cabinet-transport-5 | pinata-candy-5 + toilet-paper-5 extra | sewing-curtains-4 |
  shop-storage-5 | shop-furniture-5 | crane-plumbing-4 |
  shop-furniture-5 + crane-plumbing-4 + cabinet-transport-3 extra | sewing-curtains-4 | pinata-candy-4 |
  repair-lighting-5 + repair-tool-5 extra | crane-plumbing-4 | repair-tool-4 | repair-tool-4 |
  crane-plumbing-4 + shop-furniture-4 + sewing-curtains-3 | cabinet-transport-4 | repair-tool-4 |
  repair-lighting-6 + repair-tool-6 extra | crane-plumbing-4 | shop-furniture-5 + repair-tool-6 extra |
  shop-storage-4 | sewing-curtains-4 | cabinet-transport-5 | pinata-candy-4 | crane-plumbing-4 |
  shop-furniture-4 + sewing-curtains-4 + pinata-candy-3 | repair-lighting-4 | design-food-4 |
  repair-tool-5 | design-tool-5 + repair-tool-5 extra | sewing-curtains-4 | crane-plumbing-4 |
  pinata-candy-5 + cabinet-transport-5 extra | sewing-curtains-4 | shop-furniture-5 + crane-plumbing-4 |
  pinata-candy-4 | cabinet-transport-4 | sewing-curtains-5 + repair-tool-4 | design-tool-4 |
  crane-plumbing-4 | shop-storage-5 | shop-furniture-5 | shop-furniture-4 | crane-plumbing-4 |
  shop-furniture-5 + repair-tool-4 | pinata-candy-4 | sewing-curtains-4 |
  cabinet-transport-6 + crane-plumbing-5 extra | sewing-curtains-4 | pinata-candy-5 + repair-tool-4 |
  repair-lighting-4 | cabinet-transport-4 | shop-storage-5 | shop-furniture-5 | crane-plumbing-4 |
  design-food-5 + design-tool-5 extra | design-tool-5 | shop-furniture-4 | crane-plumbing-4 |
  shop-furniture-4 + sewing-curtains-4 + repair-tool-3 | crane-plumbing-4 | design-tool-4 |
  shop-furniture-7 extra | shop-storage-4 | sewing-curtains-5 + pinata-candy-4 | crane-plumbing-4 |
  pinata-candy-4 | shop-storage-4 + repair-tool-4 + cabinet-transport-3 | crane-plumbing-4 |
  sewing-curtains-4 | design-tool-5 | pinata-candy-4 | design-food-4
`);
