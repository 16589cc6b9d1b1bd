import { orders } from './orders';

export const SurferIslandTasksConfig = orders(`
  garden-tool-5 | tree-apple-4 + toilet-paper-4 | crane-plumbing-5 | shop-furniture-5 |
  shop-storage-4 + shop-furniture-5 | crane-plumbing-4 | garden-tool-6 + plant-flower-4 | tree-apple-4 |
  tree-apple-4 + toilet-paper-4 | garden-statue-4 | shop-furniture-5 + tree-apple-4 | crane-plumbing-4 |
  plant-flower-4 + garden-tool-5 | shop-storage-4 | garden-statue-5

  garden-tool-5 | tree-apple-4 + plant-flower-4 | garden-tool-5 + shop-furniture-4 | shop-storage-4 |
  crane-plumbing-5 | shop-furniture-5 | garden-tool-5 + plant-flower-5 | tree-apple-4 |
  tree-apple-4 + garden-statue-4 | plant-flower-4 | shop-furniture-5 + garden-tool-5 | tree-apple-4 |
  crane-plumbing-5 | shop-storage-4 | garden-statue-5

  shop-furniture-4 | repair-tool-6 + repair-lighting-4 | crane-plumbing-4 + shop-furniture-4 |
  repair-tool-4 | repair-lighting-4 + crane-plumbing-3 + shop-furniture-3 | repair-tool-4 |
  cleaning-detergent-5 + cleaning-tool-6 | toilet-paper-4 | crane-plumbing-4 + toilet-paper-4 |
  cleaning-tool-4 | toilet-paper-5 + shop-furniture-4 | shop-storage-4 | cleaning-tool-4 + toilet-paper-4 |
  cleaning-detergent-4 | repair-lighting-5

  repair-tool-5 | toilet-paper-5 + cleaning-tool-5 | shop-furniture-5 | repair-tool-5 |
  toilet-paper-4 + cleaning-tool-4 | crane-plumbing-4 | shop-furniture-5 + repair-tool-5 | cleaning-tool-4 |
  crane-plumbing-4 + shop-storage-4 | shop-furniture-4 | repair-lighting-5 + repair-tool-5 |
  crane-plumbing-4 | toilet-paper-4 + cleaning-tool-3 + cleaning-detergent-3 | repair-lighting-4 |
  toilet-paper-5

  repair-tool-5 | cleaning-tool-5 + cleaning-detergent-5 |
  cleaning-tool-5 + repair-tool-3 + toilet-paper-3 | cleaning-tool-5 | toilet-paper-4 + repair-tool-4 |
  shop-furniture-4 | shop-storage-5 + shop-furniture-5 | crane-plumbing-4 | toilet-paper-5 |
  shop-furniture-5 | cleaning-detergent-5 + cleaning-tool-6 | crane-plumbing-4 |
  toilet-paper-4 + shop-furniture-3 + repair-tool-3 | crane-plumbing-4 | repair-lighting-5

  repair-tool-6 | pinata-candy-5 + sewing-curtains-4 | crane-plumbing-4 + repair-tool-4 | shop-furniture-4 |
  sewing-curtains-5 | cabinet-transport-5 | pinata-candy-5 + repair-tool-5 | sewing-curtains-4 |
  cabinet-transport-4 + pinata-candy-4 | crane-plumbing-4 | shop-furniture-5 + cabinet-transport-5 |
  crane-plumbing-4 | repair-lighting-4 + repair-tool-3 + shop-storage-3 | shop-furniture-4 |
  repair-lighting-4 + crane-plumbing-4

  repair-tool-5 | shop-furniture-6 + crane-plumbing-4 | shop-storage-4 + repair-tool-4 | sewing-curtains-4 |
  crane-plumbing-4 + shop-storage-4 | shop-furniture-4 | repair-tool-6 + crane-plumbing-4 |
  repair-lighting-4 | shop-furniture-4 + pinata-candy-3 + cabinet-transport-3 | sewing-curtains-4 |
  repair-lighting-5 + pinata-candy-5 | cabinet-transport-4 | repair-tool-5 + sewing-curtains-4 |
  crane-plumbing-4 | cabinet-transport-4 + pinata-candy-3 + sewing-curtains-3

  repair-tool-4 | cabinet-transport-6 + pinata-candy-4 | sewing-curtains-4 + crane-plumbing-4 |
  shop-furniture-4 | pinata-candy-4 + sewing-curtains-4 | crane-plumbing-4 |
  shop-furniture-5 + pinata-candy-5 | sewing-curtains-4 | cabinet-transport-4 + crane-plumbing-4 |
  shop-storage-4 | shop-furniture-6 + sewing-curtains-4 | cabinet-transport-4 |
  crane-plumbing-4 + shop-storage-4 | repair-tool-4 | pinata-candy-4 + cabinet-transport-4
`);
