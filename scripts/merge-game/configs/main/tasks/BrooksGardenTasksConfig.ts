import { orders } from './orders';

export const BrooksGardenTasksConfig = orders(`
  pinata-candy-4 | toilet-paper-5 + cleaning-tool-4 | toilet-paper-4 | garden-tool-4 |
  cabinet-transport-7 extra | pinata-candy-4 | sewing-curtains-5 + cleaning-tool-4 | sewing-curtains-4 |
  sewing-curtains-4 | pinata-candy-5 + cleaning-detergent-4 | cleaning-tool-4 | toilet-paper-4 |
  sewing-curtains-5 | pinata-candy-4 | tree-apple-4 | plant-flower-4 |
  pinata-candy-4 + sewing-curtains-4 + garden-tool-3 | tree-apple-4 | plant-flower-4 | pinata-candy-5 |
  sewing-curtains-4 | garden-tool-5 + tree-apple-4 | garden-statue-4 | pinata-candy-4 | toilet-paper-5 |
  sewing-curtains-4 | cleaning-tool-4 | cleaning-detergent-5 | cleaning-tool-5 | toilet-paper-4 |
  toilet-paper-4 | cleaning-tool-4 + sewing-curtains-4 + pinata-candy-3 | plant-flower-4 | garden-tool-5 |
  toilet-paper-6 extra | cleaning-tool-4 | garden-statue-4 + plant-flower-4 + garden-tool-3 |
  pinata-candy-4 | sewing-curtains-4 | cabinet-transport-4 + garden-statue-4 + garden-tool-3 |
  pinata-candy-4 | sewing-curtains-4 | cleaning-detergent-5 + cleaning-tool-5 extra | toilet-paper-4 |
  tree-apple-4 | cleaning-tool-5 | tree-apple-4 + toilet-paper-4 | plant-flower-4 | garden-tool-4 |
  sewing-curtains-6 + pinata-candy-5 extra | cabinet-transport-5 | tree-apple-4 | toilet-paper-4 |
  cleaning-tool-4 | pinata-candy-5 + cabinet-transport-4 | sewing-curtains-4 | plant-flower-4 |
  garden-tool-5 + pinata-candy-4 + cabinet-transport-3 extra | sewing-curtains-4 | garden-statue-4 |
  garden-tool-5 | plant-flower-4 + pinata-candy-4 + cabinet-transport-3 | sewing-curtains-4 |
  garden-tool-4 | toilet-paper-6 + cleaning-tool-5 extra | plant-flower-4 |
  tree-apple-4 + cabinet-transport-4 | toilet-paper-4 | cleaning-tool-4 |
  tree-apple-4 + cleaning-detergent-4 | pinata-candy-4 | garden-statue-4 | sewing-curtains-5 |
  cabinet-transport-5 | tree-apple-4 | tree-apple-4 | toilet-paper-5 | cleaning-tool-5 |
  cleaning-detergent-4 | shop-furniture-7 extra | crane-plumbing-4 | shop-storage-5 | toilet-paper-4 |
  cleaning-tool-4 | crane-plumbing-5 + garden-tool-4 | cleaning-detergent-4 | tree-apple-4 |
  plant-flower-5 + garden-tool-5 extra | garden-statue-4 | crane-plumbing-4 | tree-apple-4 |
  cleaning-tool-5 + garden-tool-4 | plant-flower-4 | crane-plumbing-4 | tree-apple-4 + garden-statue-5 |
  garden-tool-5 | toilet-paper-5 + cleaning-tool-4 | shop-storage-4 | crane-plumbing-4 |
  cleaning-detergent-5 + toilet-paper-4 | cleaning-tool-5 | garden-tool-4 | plant-flower-5 |
  shop-furniture-4 | toilet-paper-4 | garden-tool-5 | cleaning-tool-5 + toilet-paper-4 | tree-apple-4 |
  garden-statue-4 | garden-tool-7 extra | plant-flower-4 | crane-plumbing-5 + shop-furniture-4 |
  garden-statue-4 | toilet-paper-4 | plant-flower-5 | tree-apple-4 | crane-plumbing-4 |
  shop-furniture-4 + shop-storage-4 + garden-statue-3 | tree-apple-4 | crane-plumbing-4 | shop-furniture-4 |
  tree-apple-4 + crane-plumbing-4 | plant-flower-4 | garden-statue-4 |
  toilet-paper-6 + cleaning-tool-5 extra | cleaning-detergent-4 | shop-furniture-5 + crane-plumbing-4 |
  toilet-paper-4 | cleaning-tool-4 | shop-storage-4 + tree-apple-4 + garden-tool-3 | plant-flower-4 |
  garden-tool-5 | garden-statue-4 + tree-apple-4 + toilet-paper-3 | plant-flower-4 | cleaning-detergent-4 |
  tree-apple-4 | plant-flower-5 + garden-tool-5 extra | garden-statue-4 | garden-tool-5 |
  tree-apple-4 + plant-flower-5 + garden-tool-6 extra | garden-statue-5 | cleaning-tool-5 | tree-apple-4 |
  plant-flower-4 | toilet-paper-5 + garden-statue-4 | garden-tool-5 | cleaning-tool-4 |
  tree-apple-4 + toilet-paper-4 | cleaning-detergent-4 | shop-storage-4 | crane-plumbing-4 |
  tree-apple-4 + shop-furniture-4 + plant-flower-3 | tree-apple-4 | crane-plumbing-4 |
  cleaning-tool-7 extra | toilet-paper-4 | cleaning-detergent-5 | tree-apple-4 | toilet-paper-4 |
  plant-flower-5 | garden-tool-5 | garden-statue-4 | toilet-paper-5 + garden-tool-5 extra |
  shop-furniture-4 | plant-flower-4 | toilet-paper-4 | tree-apple-4 | garden-tool-4 | tree-apple-4 |
  crane-plumbing-6 + shop-furniture-5 extra | toilet-paper-4 | shop-storage-5 + garden-statue-4 |
  tree-apple-4 | shop-furniture-5 | crane-plumbing-5 + toilet-paper-4 | shop-furniture-5 |
  cleaning-detergent-4 | plant-flower-5 | garden-tool-5 | garden-statue-4
`);
