import { orders } from './orders';

export const RecordingStudioTasksConfig = orders(`
  shop-furniture-5 | tree-apple-4 | toilet-paper-5 | cleaning-tool-5 | shop-furniture-5 | tree-apple-4 |
  toilet-paper-6 + cleaning-tool-5 | crane-plumbing-4 | tree-apple-4 + cleaning-detergent-4 |
  cleaning-tool-4 | toilet-paper-5 + tree-apple-4 + cleaning-tool-5 | cleaning-detergent-4 |
  shop-furniture-5 | crane-plumbing-4 | garden-tool-5

  tree-apple-4 | plant-flower-5 + cleaning-tool-5 + toilet-paper-4 | tree-apple-4 | crane-plumbing-4 |
  plant-flower-5 + garden-tool-5 | tree-apple-4 | garden-statue-6 + garden-tool-6 | garden-tool-5 |
  tree-apple-4 + plant-flower-4 | toilet-paper-4 | cleaning-tool-7 | cleaning-detergent-4 |
  toilet-paper-5 + garden-tool-5 | shop-storage-4 | shop-furniture-5

  toilet-paper-4 | shop-furniture-7 | crane-plumbing-5 + shop-storage-4 | toilet-paper-4 |
  crane-plumbing-5 | cleaning-detergent-4 | shop-storage-6 + shop-furniture-6 | crane-plumbing-4 |
  shop-furniture-5 + toilet-paper-4 + cleaning-detergent-3 | crane-plumbing-4 |
  cleaning-tool-5 + shop-furniture-5 + cleaning-detergent-4 | toilet-paper-4 |
  cleaning-tool-4 + shop-storage-4 + repair-tool-3 | repair-lighting-4 | cleaning-tool-5 + repair-tool-4

  crane-plumbing-4 | shop-furniture-6 + crane-plumbing-5 | toilet-paper-5 + crane-plumbing-4 |
  repair-tool-4 | crane-plumbing-5 | toilet-paper-4 | cleaning-detergent-5 + cleaning-tool-5 |
  toilet-paper-4 | shop-storage-5 | shop-furniture-5 | cleaning-tool-6 + toilet-paper-5 | shop-furniture-5 |
  cleaning-detergent-5 + cleaning-tool-5 | shop-storage-4 | shop-furniture-5

  toilet-paper-4 | crane-plumbing-6 + shop-furniture-5 | toilet-paper-5 | cleaning-tool-4 |
  crane-plumbing-5 + toilet-paper-4 | crane-plumbing-4 | shop-storage-6 + shop-furniture-7 |
  shop-furniture-6 | crane-plumbing-5 + toilet-paper-4 | cleaning-tool-4 |
  repair-lighting-6 + repair-tool-6 | repair-tool-5 | repair-tool-5 | shop-furniture-4 |
  cleaning-tool-5 + cleaning-detergent-4

  crane-plumbing-4 | crane-plumbing-6 + repair-tool-5 | crane-plumbing-5 + sewing-curtains-4 |
  shop-furniture-4 | pinata-candy-4 + crane-plumbing-4 + sewing-curtains-3 | cabinet-transport-4 |
  repair-lighting-6 + repair-tool-6 | repair-tool-5 | shop-storage-5 + shop-furniture-6 | shop-furniture-4 |
  cabinet-transport-7 | pinata-candy-4 | sewing-curtains-5 + repair-tool-5 | pinata-candy-4 |
  pinata-candy-4 + sewing-curtains-4 + shop-furniture-3

  pinata-candy-4 | crane-plumbing-6 + sewing-curtains-5 | sewing-curtains-5 | pinata-candy-4 |
  crane-plumbing-5 | shop-furniture-4 | sewing-curtains-6 + pinata-candy-5 | cabinet-transport-4 |
  repair-tool-4 + crane-plumbing-4 + cabinet-transport-3 | pinata-candy-4 |
  shop-storage-6 + shop-furniture-7 | shop-furniture-5 | crane-plumbing-5 | cabinet-transport-4 |
  repair-tool-5 + shop-furniture-4

  crane-plumbing-4 | pinata-candy-5 + crane-plumbing-5 |
  crane-plumbing-4 + shop-furniture-4 + sewing-curtains-3 | pinata-candy-4 |
  repair-lighting-5 + repair-tool-5 | crane-plumbing-4 | cabinet-transport-7 | pinata-candy-4 |
  sewing-curtains-4 + repair-tool-4 + shop-furniture-3 | pinata-candy-4 |
  sewing-curtains-6 + repair-tool-5 | repair-lighting-4 |
  shop-furniture-4 + sewing-curtains-4 + shop-storage-3 | repair-lighting-4 |
  repair-tool-5 + cabinet-transport-4

  pinata-candy-4 | sewing-curtains-6 + pinata-candy-5 |
  repair-tool-4 + pinata-candy-4 + cabinet-transport-3 | sewing-curtains-4 | cabinet-transport-5 |
  pinata-candy-4 | repair-lighting-6 + repair-tool-6 | repair-tool-5 | sewing-curtains-5 |
  cabinet-transport-4 | design-food-6 + design-tool-6 | design-tool-5 | repair-tool-5 + design-tool-4 |
  repair-lighting-4 | design-food-5

  design-tool-6 | pinata-candy-5 + repair-tool-5 | sewing-curtains-5 + cabinet-transport-5 |
  pinata-candy-4 | design-tool-5 + repair-tool-4 | cabinet-transport-4 |
  pinata-candy-5 + sewing-curtains-5 + cabinet-transport-5 | sewing-curtains-4 | pinata-candy-5 |
  repair-tool-4 | design-tool-6 + design-food-5 | cabinet-transport-4 |
  sewing-curtains-4 + design-tool-4 + design-food-3 | repair-lighting-4 | repair-tool-5 + repair-lighting-4

  repair-tool-4 | pinata-candy-5 + design-tool-5 | cabinet-transport-5 | repair-tool-4 | sewing-curtains-5 |
  pinata-candy-4 | cabinet-transport-7 | sewing-curtains-4 | pinata-candy-5 + sewing-curtains-4 |
  repair-tool-4 | design-food-6 + design-tool-6 | design-tool-5 |
  pinata-candy-4 + sewing-curtains-4 + design-tool-3 | cabinet-transport-4 |
  design-food-4 + repair-lighting-4 + repair-tool-3
`);
