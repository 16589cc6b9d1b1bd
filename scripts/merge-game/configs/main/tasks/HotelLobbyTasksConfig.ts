import { orders } from './orders';

export const HotelLobbyTasksConfig = orders(`
  shop-furniture-9 | sewing-curtains-8 + crane-plumbing-3 + garden-statue-5 | cleaning-tool-10 |
  garden-statue-5 + cleaning-detergent-5 | sewing-curtains-7 | pinata-candy-5 | shop-furniture-6 |
  repair-tool-5 | cleaning-tool-10 | repair-lighting-4 + pinata-candy-4 | cleaning-tool-7 |
  repair-lighting-7 | cleaning-tool-9 + garden-statue-6 | toilet-paper-4 + repair-lighting-3 |
  sewing-curtains-8

  cleaning-tool-10 | design-tool-10 | pinata-candy-5 + shop-furniture-4 + cleaning-detergent-5 |
  plant-flower-3 | plant-flower-5 | cabinet-transport-5 | garden-tool-6 + design-food-5 | repair-tool-6 |
  shop-storage-7 | cleaning-tool-6 | shop-storage-6 | repair-lighting-7 + cabinet-transport-4 |
  toilet-paper-7 | plant-flower-5 | plant-flower-5 + repair-lighting-3

  shop-furniture-6 + garden-tool-5 | shop-furniture-5 |
  shop-furniture-5 + toilet-paper-4 + design-tool-7 | cleaning-detergent-5 | design-tool-9 |
  toilet-paper-6 | design-tool-8 | garden-statue-6 | garden-tool-8 + design-tool-9 | repair-tool-8 |
  crane-plumbing-3 + cleaning-tool-6 | design-food-6 | crane-plumbing-7 | repair-lighting-6 |
  cleaning-tool-6

  garden-tool-10 | garden-statue-5 + crane-plumbing-6 | cleaning-tool-6 | garden-tool-5 + shop-storage-6 |
  garden-tool-5 + crane-plumbing-5 + toilet-paper-4 | plant-flower-3 + crane-plumbing-3 |
  cabinet-transport-6 | toilet-paper-5 | cleaning-tool-6 | crane-plumbing-3 | plant-flower-5 |
  shop-storage-8 | cleaning-tool-9 | pinata-candy-4 | repair-lighting-4

  design-food-6 | garden-tool-6 + shop-storage-3 + garden-statue-6 | design-tool-9 |
  plant-flower-4 + cabinet-transport-7 | toilet-paper-6 + cleaning-tool-5 | tree-apple-2 |
  repair-lighting-7 + pinata-candy-3 | sewing-curtains-7 | cleaning-tool-8 + sewing-curtains-5 |
  shop-furniture-6 | crane-plumbing-3 | cleaning-tool-6 | cabinet-transport-9 |
  repair-lighting-3 + shop-storage-7 | plant-flower-5 + crane-plumbing-5

  cleaning-tool-7 | garden-tool-6 | garden-statue-5 + repair-tool-4 |
  garden-tool-5 + design-tool-6 + repair-lighting-2 | cabinet-transport-5 | design-tool-8 |
  cabinet-transport-6 | repair-lighting-4 | crane-plumbing-3 + cabinet-transport-5 | design-tool-8 |
  toilet-paper-5 | garden-tool-10 | repair-tool-8 | toilet-paper-3 | tree-apple-4 + garden-tool-5

  tree-apple-4 | toilet-paper-5 | sewing-curtains-6 | toilet-paper-6 | shop-storage-4 | crane-plumbing-7 |
  garden-statue-5 + cleaning-tool-8 | sewing-curtains-7 | crane-plumbing-5 | shop-storage-8 |
  plant-flower-4 | shop-furniture-9 | toilet-paper-6 | shop-storage-7 | design-tool-8

  shop-furniture-6 | shop-storage-7 + design-food-5 | repair-lighting-8 | repair-tool-7 | pinata-candy-5 |
  plant-flower-5 + sewing-curtains-7 | toilet-paper-5 | tree-apple-2 | sewing-curtains-8 |
  garden-statue-6 | cleaning-tool-5 + cabinet-transport-7 | pinata-candy-4 | crane-plumbing-7 |
  shop-furniture-5 | plant-flower-3

  shop-furniture-6 + garden-tool-6 | plant-flower-2 + pinata-candy-3 | design-food-6 | sewing-curtains-7 |
  cabinet-transport-7 + cleaning-tool-8 | shop-furniture-6 | pinata-candy-4 |
  shop-storage-4 + cleaning-tool-5 + garden-tool-6 | design-food-6 | cleaning-tool-6 | toilet-paper-4 |
  repair-lighting-5 | plant-flower-5 | shop-furniture-6 |
  cleaning-detergent-5 + repair-lighting-6 + shop-storage-2

  cabinet-transport-7 + repair-lighting-4 | toilet-paper-6 | shop-storage-7 | garden-tool-9 |
  design-tool-8 | shop-furniture-6 | repair-lighting-8 | repair-tool-5 | shop-furniture-5 |
  garden-statue-6 | design-tool-8 | repair-tool-5 | repair-lighting-6 + shop-furniture-4 |
  cabinet-transport-9 | toilet-paper-4

  repair-tool-9 | shop-furniture-4 + design-tool-8 | pinata-candy-4 | shop-storage-4 |
  cabinet-transport-9 | cabinet-transport-8 + repair-lighting-3 | repair-lighting-6 + sewing-curtains-7 |
  plant-flower-3 | plant-flower-2 + garden-statue-6 | repair-tool-9 | garden-tool-7 + pinata-candy-4 |
  garden-statue-7 | tree-apple-4 | shop-storage-5 | garden-statue-7

  cleaning-tool-6 + sewing-curtains-5 | shop-storage-4 | sewing-curtains-6 | repair-tool-5 |
  shop-storage-5 + repair-tool-7 | cabinet-transport-5 + design-food-5 | cabinet-transport-9 |
  pinata-candy-4 + sewing-curtains-5 | repair-tool-4 + cabinet-transport-7 + tree-apple-2 |
  toilet-paper-5 + repair-tool-4 | design-food-6 | crane-plumbing-5 + cleaning-tool-8 |
  cabinet-transport-7 | cleaning-detergent-5 + toilet-paper-2 | garden-tool-7 + design-tool-8
`);
