import { orders } from './orders';

export const CastleKitchenTasksConfig = orders(`
  tree-apple-4 | crane-plumbing-5 + shop-furniture-5 + cleaning-tool-4 |
  tree-apple-4 + crane-plumbing-4 + shop-furniture-3 | plant-flower-4 |
  tree-apple-4 + garden-tool-4 + shop-furniture-3 | shop-storage-4 | tree-apple-4 | crane-plumbing-4 |
  cleaning-tool-5 | toilet-paper-4 | garden-tool-5 + garden-statue-5 + shop-furniture-4 | garden-tool-5 |
  toilet-paper-5 + cleaning-tool-5 | cleaning-detergent-4 | garden-tool-5

  tree-apple-4 | tree-apple-4 + toilet-paper-5 | tree-apple-4 + cleaning-tool-4 | garden-tool-4 |
  shop-furniture-5 | tree-apple-4 | garden-statue-6 + garden-tool-7 | garden-tool-5 |
  plant-flower-4 + garden-tool-5 + shop-storage-3 | plant-flower-4 | toilet-paper-6 + cleaning-tool-6 |
  cleaning-detergent-4 | plant-flower-4 + toilet-paper-4 + cleaning-tool-3 | cleaning-detergent-4 |
  plant-flower-5

  cleaning-tool-4 | crane-plumbing-6 + shop-furniture-5 | shop-storage-5 + shop-furniture-5 |
  cleaning-tool-4 | toilet-paper-5 + cleaning-tool-5 | shop-furniture-4 | repair-tool-7 |
  repair-lighting-5 | cleaning-detergent-5 | cleaning-tool-5 | repair-tool-7 | repair-lighting-5 |
  toilet-paper-5 + repair-lighting-4 | crane-plumbing-4 | shop-furniture-5 + shop-storage-4

  crane-plumbing-4 | cleaning-tool-6 + shop-furniture-5 |
  toilet-paper-4 + repair-lighting-4 + crane-plumbing-3 | cleaning-detergent-4 | cleaning-tool-5 |
  toilet-paper-4 | repair-tool-6 + repair-lighting-5 | crane-plumbing-4 | shop-furniture-5 |
  shop-storage-4 | repair-tool-6 + repair-lighting-5 | shop-furniture-4 | toilet-paper-5 | cleaning-tool-4 |
  cleaning-detergent-5

  cleaning-tool-5 | toilet-paper-6 + crane-plumbing-5 | cleaning-tool-5 + shop-furniture-4 + repair-tool-3 |
  toilet-paper-4 | cleaning-tool-5 + toilet-paper-4 | cleaning-detergent-4 |
  crane-plumbing-6 + shop-furniture-6 | shop-storage-4 |
  cleaning-tool-4 + crane-plumbing-4 + shop-furniture-3 | shop-furniture-5 |
  shop-storage-6 + crane-plumbing-5 | toilet-paper-4 |
  cleaning-detergent-4 + repair-lighting-4 + repair-tool-3 | repair-tool-4 | shop-storage-5

  shop-furniture-7 | crane-plumbing-5 + shop-furniture-6 + sewing-curtains-4 | crane-plumbing-5 |
  shop-furniture-5 | crane-plumbing-5 + cabinet-transport-4 | repair-tool-4 |
  pinata-candy-5 + sewing-curtains-5 | cabinet-transport-5 |
  crane-plumbing-4 + pinata-candy-4 + shop-furniture-3 | sewing-curtains-4 |
  cabinet-transport-6 + pinata-candy-5 | sewing-curtains-4 | shop-storage-5 + repair-tool-4 |
  repair-lighting-4 | pinata-candy-5

  shop-furniture-6 | sewing-curtains-5 + crane-plumbing-5 + cabinet-transport-5 |
  shop-furniture-5 + sewing-curtains-4 + pinata-candy-3 | crane-plumbing-4 | cabinet-transport-5 |
  sewing-curtains-4 | shop-furniture-7 | crane-plumbing-4 |
  shop-storage-4 + pinata-candy-4 + repair-tool-3 | crane-plumbing-4 |
  cabinet-transport-6 + pinata-candy-5 | sewing-curtains-4 |
  repair-tool-4 + shop-storage-4 + pinata-candy-3 | shop-furniture-4 |
  repair-tool-4 + repair-lighting-4 + shop-storage-3

  crane-plumbing-4 | sewing-curtains-6 + crane-plumbing-5 | shop-furniture-5 | repair-tool-4 |
  crane-plumbing-5 | pinata-candy-4 | sewing-curtains-5 + cabinet-transport-5 + pinata-candy-4 |
  crane-plumbing-4 | sewing-curtains-5 | cabinet-transport-5 | pinata-candy-5 + repair-tool-5 |
  sewing-curtains-4 | cabinet-transport-5 + pinata-candy-4 | repair-lighting-4 |
  repair-tool-5 + shop-furniture-4

  pinata-candy-4 | design-tool-6 + sewing-curtains-5 | cabinet-transport-5 + pinata-candy-4 |
  design-food-4 | sewing-curtains-5 + cabinet-transport-4 | pinata-candy-4 |
  repair-tool-6 + repair-lighting-5 | cabinet-transport-4 | design-food-5 + design-tool-5 |
  sewing-curtains-4 | repair-tool-6 + pinata-candy-5 | design-tool-4 | repair-lighting-5 |
  cabinet-transport-5 | repair-tool-5

  sewing-curtains-4 | pinata-candy-5 + cabinet-transport-5 + design-tool-4 |
  sewing-curtains-5 + pinata-candy-4 | cabinet-transport-4 | repair-lighting-5 | repair-tool-5 |
  sewing-curtains-6 | cabinet-transport-5 | pinata-candy-4 + repair-tool-4 + cabinet-transport-3 |
  sewing-curtains-4 | pinata-candy-5 + repair-tool-5 | repair-lighting-4 | design-food-5 + design-tool-5 |
  design-tool-4 | repair-lighting-5
`);
