import { orders } from './orders';

export const CastleHallTasksConfig = orders(`
  crane-plumbing-4 | repair-tool-4 + sewing-curtains-4 | shop-furniture-4 | crane-plumbing-4 |
  cabinet-transport-5 + repair-tool-5 extra | sewing-curtains-4 | pinata-candy-5 | design-tool-4 |
  cabinet-transport-4 | sewing-curtains-4 + design-food-4 | design-tool-4 | pinata-candy-4 |
  shop-furniture-4 + crane-plumbing-3 + design-tool-3 | shop-storage-4 | repair-lighting-4 |
  crane-plumbing-4 | repair-tool-5 | shop-furniture-4 | sewing-curtains-4 |
  design-tool-6 + crane-plumbing-4 extra | design-food-4 | shop-furniture-4 + cabinet-transport-4 |
  sewing-curtains-4 | pinata-candy-4 | pinata-candy-4 + cabinet-transport-3 + crane-plumbing-3 |
  sewing-curtains-4 | shop-storage-4 | shop-furniture-5 | cabinet-transport-4 | crane-plumbing-4 |
  sewing-curtains-4 | crane-plumbing-5 | shop-furniture-5 | pinata-candy-4 |
  repair-tool-6 + repair-lighting-4 extra | crane-plumbing-4 | shop-furniture-4 + shop-storage-4 |
  sewing-curtains-4 | pinata-candy-4 | cabinet-transport-5 + crane-plumbing-3 + repair-lighting-3 |
  sewing-curtains-4 | pinata-candy-4 | cabinet-transport-4 + repair-tool-4 | design-food-4 | design-tool-4 |
  sewing-curtains-4 | design-tool-5 | pinata-candy-4 | cabinet-transport-5 |
  crane-plumbing-5 + sewing-curtains-5 extra | shop-furniture-5 | pinata-candy-5 | cabinet-transport-4 |
  shop-storage-4 | sewing-curtains-4 + shop-furniture-4 | crane-plumbing-4 | design-tool-4 |
  repair-lighting-4 + repair-tool-4 | design-food-4 | repair-tool-4 | design-tool-4 | sewing-curtains-5 |
  pinata-candy-4 | cabinet-transport-4 | repair-tool-6 + pinata-candy-4 extra | sewing-curtains-4 |
  repair-lighting-5 | cabinet-transport-4 | repair-tool-4 | shop-furniture-4 + pinata-candy-4 |
  design-tool-4 | sewing-curtains-4 | shop-storage-5 | shop-furniture-5 | crane-plumbing-4 | garden-tool-5 |
  plant-flower-4 + garden-tool-3 + tree-apple-3 | tree-apple-4 | cabinet-transport-4 |
  plant-flower-5 + garden-tool-6 extra | garden-statue-4 | tree-apple-4 | repair-tool-4 | plant-flower-4 |
  repair-lighting-5 | repair-tool-5 | tree-apple-4 | garden-statue-4 + garden-tool-5 | repair-tool-5 |
  sewing-curtains-4 | pinata-candy-4 | tree-apple-4 | cabinet-transport-4 | sewing-curtains-4 |
  plant-flower-5 + garden-tool-6 extra | tree-apple-4 | pinata-candy-4 + cabinet-transport-4 |
  plant-flower-4 | garden-tool-4 | tree-apple-4 | sewing-curtains-4 | garden-statue-4 | repair-tool-5 |
  repair-lighting-4 | tree-apple-4 | repair-tool-4 | pinata-candy-4 + tree-apple-4 | plant-flower-4 |
  tree-apple-4 | repair-tool-5 + sewing-curtains-5 extra | cabinet-transport-5 |
  pinata-candy-4 + tree-apple-4 | garden-tool-4 | sewing-curtains-4 |
  cabinet-transport-4 + pinata-candy-3 + tree-apple-3 | garden-statue-4 | garden-tool-4 |
  design-food-4 + design-tool-3 + pinata-candy-3 | design-tool-4 | repair-lighting-4 | repair-tool-4 |
  tree-apple-4 | design-tool-4 | pinata-candy-4 | cabinet-transport-6 + sewing-curtains-4 extra |
  pinata-candy-4 | sewing-curtains-4 + repair-tool-3 + tree-apple-3 | design-food-4 | design-tool-4 |
  garden-tool-5 | sewing-curtains-4 | pinata-candy-4 | garden-statue-4 + design-tool-4 | garden-tool-4 |
  plant-flower-4 | plant-flower-4 | garden-tool-4 + pinata-candy-4 | sewing-curtains-4 |
  cabinet-transport-4 | plant-flower-5 + garden-tool-6 extra | pinata-candy-4 |
  sewing-curtains-4 + tree-apple-4 | garden-statue-4 | tree-apple-4 |
  cabinet-transport-4 + sewing-curtains-4 | garden-tool-4 | garden-statue-4 |
  pinata-candy-4 + tree-apple-4 | plant-flower-4 | repair-tool-4 | cleaning-tool-5 |
  toilet-paper-4 + garden-tool-3 + sewing-curtains-3 | toilet-paper-4 | cleaning-tool-4 |
  garden-statue-6 + garden-tool-6 extra | plant-flower-4 | tree-apple-4 + garden-tool-6 extra |
  tree-apple-4 | plant-flower-4 | pinata-candy-5 | cabinet-transport-4 | sewing-curtains-4 |
  tree-apple-4 + toilet-paper-4 | pinata-candy-4 | cabinet-transport-4 | sewing-curtains-4 |
  garden-tool-4 + plant-flower-4 | tree-apple-4 | cabinet-transport-4 |
  sewing-curtains-5 + pinata-candy-5 extra | cabinet-transport-4 | toilet-paper-4 + cleaning-tool-4 |
  sewing-curtains-4 | pinata-candy-4 | garden-tool-5 | toilet-paper-4 | cleaning-detergent-4 |
  cleaning-tool-4 + design-tool-4 | plant-flower-4 | tree-apple-4
`);
