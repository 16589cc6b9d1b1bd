import { orders } from './orders';

export const RecordingStudioTasksConfig = orders(`
  tree-apple-4 | tree-apple-4 | garden-tool-4 | plant-flower-4 | shop-furniture-6 + crane-plumbing-5 extra |
  tree-apple-4 | repair-tool-5 | shop-storage-4 | garden-tool-4 |
  crane-plumbing-4 + shop-furniture-4 + plant-flower-3 | shop-storage-4 | tree-apple-4 |
  repair-lighting-5 + repair-tool-5 extra | crane-plumbing-4 | cleaning-detergent-4 | toilet-paper-4 |
  tree-apple-4 | repair-tool-4 | cleaning-tool-4 | tree-apple-4 + toilet-paper-5 | crane-plumbing-4 |
  repair-tool-4 + cleaning-tool-4 + tree-apple-3 | shop-furniture-4 | plant-flower-4 | garden-tool-5 |
  garden-statue-4 | garden-tool-5 | tree-apple-4 + plant-flower-4 | shop-furniture-4 | shop-storage-4 |
  tree-apple-4 | crane-plumbing-4 + tree-apple-4 + shop-furniture-3 | garden-tool-4 | plant-flower-4 |
  repair-tool-5 + tree-apple-4 + crane-plumbing-4 extra | garden-statue-4 |
  cleaning-tool-5 + repair-lighting-4 | repair-tool-4 | tree-apple-4 | shop-furniture-5 |
  cleaning-detergent-4 | toilet-paper-4 | cleaning-tool-5 + shop-storage-4 | crane-plumbing-4 |
  garden-tool-4 | tree-apple-4 | tree-apple-4 + toilet-paper-4 | crane-plumbing-4 | shop-furniture-4 |
  repair-tool-5 + tree-apple-4 + toilet-paper-4 extra | crane-plumbing-4 | cleaning-detergent-5 |
  cleaning-tool-5 | cleaning-tool-4 | toilet-paper-5 + tree-apple-4 | repair-lighting-4 | repair-tool-4 |
  shop-furniture-5 + cleaning-tool-4 | shop-storage-4 | crane-plumbing-4 | toilet-paper-4 |
  tree-apple-4 + toilet-paper-4 | tree-apple-4 | shop-furniture-4 | cleaning-tool-7 extra |
  cleaning-detergent-4 | toilet-paper-5 | tree-apple-4 | crane-plumbing-4 | cleaning-tool-5 |
  cleaning-detergent-4 | toilet-paper-4 | tree-apple-4 + crane-plumbing-4 + shop-furniture-3 |
  shop-storage-4 | cleaning-detergent-4 | toilet-paper-4 | toilet-paper-5 | shop-furniture-4 |
  crane-plumbing-4 | cabinet-transport-7 extra | sewing-curtains-4 |
  pinata-candy-4 + toilet-paper-4 + shop-furniture-3 | pinata-candy-4 | sewing-curtains-4 |
  sewing-curtains-5 + toilet-paper-4 | crane-plumbing-4 | pinata-candy-4 |
  shop-furniture-5 + shop-storage-4 | sewing-curtains-4 | crane-plumbing-4 | pinata-candy-4 |
  sewing-curtains-5 + toilet-paper-4 | pinata-candy-4 | shop-furniture-4 |
  shop-storage-6 + shop-furniture-6 extra | crane-plumbing-4 | crane-plumbing-5 + shop-furniture-6 extra |
  toilet-paper-4 | pinata-candy-4 | sewing-curtains-4 + crane-plumbing-4 + shop-furniture-3 |
  cabinet-transport-4 | pinata-candy-4 | sewing-curtains-5 + crane-plumbing-4 | cleaning-detergent-4 |
  cleaning-tool-4 | shop-furniture-5 | crane-plumbing-5 | toilet-paper-4 | pinata-candy-4 |
  sewing-curtains-6 + cabinet-transport-5 extra | crane-plumbing-4 | pinata-candy-5 | cabinet-transport-5 |
  sewing-curtains-4 | shop-furniture-5 | toilet-paper-4 | pinata-candy-4 |
  crane-plumbing-4 + sewing-curtains-4 + cabinet-transport-3 | cleaning-tool-4 | pinata-candy-4 |
  pinata-candy-4 | cabinet-transport-5 + sewing-curtains-4 | crane-plumbing-4 | pinata-candy-4 |
  shop-storage-6 + shop-furniture-6 extra | shop-furniture-5 | crane-plumbing-5 + sewing-curtains-4 |
  pinata-candy-4 | cabinet-transport-4 | shop-furniture-5 + crane-plumbing-4 | sewing-curtains-4 |
  toilet-paper-4 | cleaning-detergent-5 | cleaning-tool-5 | cleaning-tool-5
`);
