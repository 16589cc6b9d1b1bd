import { orders } from './orders';

export const BrooksStudioTasksConfig = orders(`
  garden-tool-5 | tree-apple-4 + toilet-paper-4 + plant-flower-3 | crane-plumbing-4 | garden-tool-4 |
  tree-apple-4 + garden-statue-5 | plant-flower-4 | shop-furniture-4 + toilet-paper-4 + garden-tool-3 |
  tree-apple-4 | crane-plumbing-4 | shop-furniture-5 | shop-storage-4 | cleaning-tool-4 |
  tree-apple-4 + crane-plumbing-4 + shop-furniture-3 | shop-storage-4 | cleaning-detergent-4 |
  toilet-paper-4 | tree-apple-4 + cleaning-tool-4 | garden-tool-4 | crane-plumbing-4 |
  toilet-paper-6 + tree-apple-4 extra | cleaning-tool-4 |
  cleaning-detergent-4 + plant-flower-4 + garden-tool-3 | garden-tool-5 | garden-statue-4 |
  shop-furniture-5 + plant-flower-4 | cleaning-tool-4 | shop-storage-4 |
  crane-plumbing-5 + shop-furniture-4 | garden-statue-4 | garden-tool-4 | garden-tool-4 |
  cleaning-tool-4 + plant-flower-4 + tree-apple-3 | tree-apple-4 | garden-tool-4 |
  toilet-paper-5 + cleaning-tool-5 + crane-plumbing-4 extra | shop-furniture-4 |
  tree-apple-4 + toilet-paper-4 | shop-storage-4 | crane-plumbing-4 | shop-furniture-5 |
  cleaning-detergent-4 | garden-statue-4 | garden-tool-5 + shop-storage-4 | crane-plumbing-4 |
  shop-furniture-4 | crane-plumbing-4 | tree-apple-4 + cleaning-tool-4 | shop-furniture-4 | toilet-paper-4 |
  crane-plumbing-6 extra | shop-furniture-5 | shop-storage-5 | cleaning-tool-4 | toilet-paper-4 |
  cleaning-detergent-5 + shop-furniture-5 extra | cleaning-tool-5 | garden-tool-4 |
  toilet-paper-5 + crane-plumbing-4 | garden-statue-4 | plant-flower-4 | toilet-paper-4 |
  cleaning-tool-5 + plant-flower-4 | garden-tool-4 | crane-plumbing-4 |
  shop-furniture-6 + shop-storage-5 extra | crane-plumbing-4 | plant-flower-5 + garden-tool-5 extra |
  tree-apple-4 | shop-furniture-4 | garden-statue-5 | crane-plumbing-4 | garden-tool-5 | tree-apple-4 |
  toilet-paper-4 | plant-flower-4 | crane-plumbing-4 | tree-apple-4 + garden-tool-4 | plant-flower-4 |
  tree-apple-4 | crane-plumbing-6 + shop-furniture-5 extra | shop-storage-4 | cleaning-detergent-5 |
  cleaning-tool-5 | toilet-paper-4 | tree-apple-4 + toilet-paper-4 | cleaning-tool-4 | shop-furniture-4 |
  garden-tool-4 + toilet-paper-4 + cleaning-tool-3 | tree-apple-4 | garden-statue-4 | toilet-paper-4 |
  garden-tool-5 + tree-apple-4 | cleaning-tool-4 | shop-furniture-4 |
  crane-plumbing-6 + shop-storage-5 extra | shop-furniture-5 | toilet-paper-5 | cleaning-tool-4 |
  crane-plumbing-4 | shop-storage-5 | shop-furniture-6 extra | toilet-paper-4 |
  cleaning-detergent-5 + cleaning-tool-5 extra | crane-plumbing-4 | shop-furniture-5 | toilet-paper-4 |
  crane-plumbing-5 | cleaning-tool-4 | shop-furniture-4 | garden-tool-6 + toilet-paper-5 extra |
  plant-flower-4 | garden-statue-5 + cleaning-tool-4 | crane-plumbing-4 | garden-tool-4 |
  plant-flower-4 + shop-furniture-4 + toilet-paper-3 | garden-statue-4 | garden-tool-4 | plant-flower-5 |
  tree-apple-4 | tree-apple-4 | plant-flower-4 | tree-apple-4 + garden-tool-4 | toilet-paper-4 |
  cleaning-tool-4 | plant-flower-5 + tree-apple-4 + garden-tool-5 extra | toilet-paper-4 |
  garden-statue-5 + garden-tool-5 extra | tree-apple-4 | cleaning-tool-4 | shop-storage-5 |
  shop-furniture-5 | crane-plumbing-4 | crane-plumbing-4 + shop-furniture-4 + plant-flower-3 |
  cleaning-detergent-4 | crane-plumbing-4 | tree-apple-4 | crane-plumbing-5 + garden-tool-4 |
  toilet-paper-4 | shop-furniture-4 | repair-lighting-6 + repair-tool-6 extra | repair-tool-5 |
  tree-apple-4 + repair-tool-5 | plant-flower-4 | cleaning-tool-4 | garden-tool-5 | toilet-paper-4 |
  cleaning-detergent-4 | garden-statue-5 | plant-flower-4 | garden-tool-5 | pinata-candy-4 |
  toilet-paper-5 | cleaning-tool-4 | sewing-curtains-4 | cabinet-transport-6 + pinata-candy-5 extra |
  repair-tool-4 | cleaning-tool-5 + sewing-curtains-4 | toilet-paper-4 | pinata-candy-4 | crane-plumbing-5 |
  shop-furniture-4 | sewing-curtains-4 | shop-storage-5 | shop-furniture-5 | crane-plumbing-4 |
  sewing-curtains-4 | pinata-candy-5 | shop-furniture-4 | toilet-paper-4 | cabinet-transport-7 extra |
  sewing-curtains-4 | pinata-candy-4 + crane-plumbing-4 + shop-furniture-3 | repair-tool-4 |
  sewing-curtains-4 | pinata-candy-5 + toilet-paper-4 | crane-plumbing-4 | shop-furniture-5 |
  sewing-curtains-5 + pinata-candy-4 | shop-storage-4 | cleaning-tool-4 | pinata-candy-4 |
  sewing-curtains-5 + crane-plumbing-4 | pinata-candy-4 | sewing-curtains-4 |
  shop-furniture-5 + cleaning-detergent-5 + cleaning-tool-5 extra | toilet-paper-4 |
  crane-plumbing-5 + shop-furniture-4 | sewing-curtains-4 | pinata-candy-4 |
  cleaning-tool-4 + toilet-paper-4 + shop-storage-3 | crane-plumbing-4 | sewing-curtains-4 |
  repair-lighting-5 + repair-tool-5 extra | repair-tool-5 | shop-storage-4 | shop-furniture-4 |
  repair-tool-5 + sewing-curtains-4 | pinata-candy-4 | toilet-paper-4 |
  cleaning-tool-5 + shop-furniture-5 + crane-plumbing-4 extra | toilet-paper-4 | cleaning-detergent-5 |
  cleaning-tool-5 | repair-lighting-4 | crane-plumbing-5 + repair-tool-4 | toilet-paper-4 | shop-storage-4 |
  pinata-candy-5 | sewing-curtains-4 | cabinet-transport-4 | toilet-paper-4 | sewing-curtains-5 |
  shop-furniture-4 | cleaning-tool-4 | shop-storage-6 + shop-furniture-6 extra | crane-plumbing-4 |
  crane-plumbing-5 + toilet-paper-4 | shop-furniture-6 extra | pinata-candy-4 | crane-plumbing-5 |
  sewing-curtains-4 | cabinet-transport-5 | repair-tool-5 | pinata-candy-4 | crane-plumbing-4
`);
