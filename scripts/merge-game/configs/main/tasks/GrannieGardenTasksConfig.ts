import { orders } from './orders';

export const GrannieGardenTasksConfig = orders(`
  garden-tool-5 | plant-flower-5 | tree-apple-4 | toilet-paper-4 |
  crane-plumbing-5 + garden-tool-5 + shop-furniture-4 extra | tree-apple-4 | garden-statue-5 |
  crane-plumbing-4 | toilet-paper-4 | shop-furniture-5 | tree-apple-4 | garden-tool-4 | shop-storage-5 |
  crane-plumbing-4 | shop-furniture-4 | shop-furniture-4 | crane-plumbing-5 | garden-tool-4 | tree-apple-4 |
  repair-tool-7 extra | repair-lighting-4 | shop-furniture-5 + shop-storage-4 | crane-plumbing-4 |
  repair-lighting-4 | toilet-paper-4 + shop-furniture-4 + cleaning-tool-3 | toilet-paper-4 |
  cleaning-detergent-4 | garden-tool-4 + crane-plumbing-4 + cleaning-tool-3 | garden-statue-4 |
  tree-apple-4 | plant-flower-4 | tree-apple-4 + garden-tool-5 | repair-lighting-4 | toilet-paper-4 |
  plant-flower-5 + tree-apple-4 | garden-tool-4 | crane-plumbing-5 | shop-furniture-4 | shop-storage-4 |
  repair-tool-5 | repair-lighting-4 | crane-plumbing-4 |
  shop-furniture-5 + shop-storage-4 + repair-tool-3 extra | garden-statue-4 | crane-plumbing-4 |
  shop-furniture-5 | crane-plumbing-5 + garden-tool-4 | shop-furniture-5 | tree-apple-4 | plant-flower-5 |
  garden-tool-5 | tree-apple-4 + crane-plumbing-4 | garden-statue-4 | plant-flower-4 |
  garden-tool-6 + tree-apple-4 + garden-statue-3 extra | repair-tool-4 | plant-flower-4 |
  shop-storage-5 + shop-furniture-5 extra | crane-plumbing-4 | garden-tool-5 | shop-furniture-4 |
  plant-flower-5 | garden-tool-6 extra | garden-statue-5 | tree-apple-4 + crane-plumbing-5 |
  shop-furniture-5 | garden-tool-5 | plant-flower-4 | tree-apple-4 | garden-statue-5 | crane-plumbing-4 |
  shop-storage-4 | repair-tool-5 + tree-apple-4 | repair-lighting-4 | shop-furniture-4 | pinata-candy-4 |
  sewing-curtains-5 | pinata-candy-4 | crane-plumbing-4 | shop-furniture-6 + shop-storage-5 extra |
  crane-plumbing-4 | pinata-candy-5 + shop-furniture-4 | sewing-curtains-4 | crane-plumbing-4 |
  repair-tool-5 | cleaning-tool-4 | shop-furniture-4 | shop-storage-5 | shop-furniture-6 extra |
  crane-plumbing-4 | crane-plumbing-4 | shop-furniture-4 + crane-plumbing-4 + pinata-candy-3 |
  crane-plumbing-4 | repair-lighting-4 | sewing-curtains-6 + cabinet-transport-5 extra | pinata-candy-4 |
  repair-tool-5 + sewing-curtains-4 | cabinet-transport-4 | crane-plumbing-4 |
  pinata-candy-4 + shop-furniture-4 + sewing-curtains-3 | cabinet-transport-4 | cleaning-detergent-4 |
  cleaning-tool-5 | toilet-paper-4 | pinata-candy-4
`);
