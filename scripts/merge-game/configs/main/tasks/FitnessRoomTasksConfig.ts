import { orders } from './orders';

export const FitnessRoomTasksConfig = orders(`
  pinata-candy-4 | crane-plumbing-4 + toilet-paper-4 + cabinet-transport-3 | sewing-curtains-4 |
  pinata-candy-4 | crane-plumbing-5 + shop-furniture-5 + toilet-paper-4 extra | cleaning-tool-4 |
  cabinet-transport-5 + crane-plumbing-4 | repair-lighting-4 | toilet-paper-4 | repair-tool-5 |
  cleaning-tool-4 | cleaning-detergent-4 | shop-storage-5 + shop-furniture-5 extra | crane-plumbing-4 |
  repair-lighting-4 | repair-tool-4 | crane-plumbing-5 | toilet-paper-4 | shop-furniture-4 |
  cabinet-transport-7 extra | sewing-curtains-4 | pinata-candy-5 + sewing-curtains-4 | pinata-candy-4 |
  repair-tool-4 | sewing-curtains-5 + cleaning-tool-4 | shop-furniture-4 | pinata-candy-4 | toilet-paper-5 |
  sewing-curtains-4 | cleaning-tool-4 | sewing-curtains-4 | pinata-candy-5 | sewing-curtains-4 |
  pinata-candy-4 | toilet-paper-6 + cleaning-tool-5 extra | cleaning-detergent-4 | repair-tool-5 |
  pinata-candy-4 | sewing-curtains-4 | cleaning-tool-5 + cleaning-detergent-4 | repair-lighting-4 |
  repair-tool-4 | toilet-paper-4 + cleaning-tool-4 + crane-plumbing-3 | shop-furniture-4 |
  crane-plumbing-4 | toilet-paper-4 | pinata-candy-4 + sewing-curtains-4 + crane-plumbing-3 |
  shop-storage-4 | shop-furniture-4 | repair-tool-7 extra | repair-lighting-5 |
  toilet-paper-5 + cleaning-tool-5 extra | cleaning-detergent-4 | crane-plumbing-4 |
  shop-furniture-5 + repair-lighting-4 | cleaning-tool-4 | shop-storage-4 |
  cleaning-detergent-5 + toilet-paper-4 | cleaning-tool-5 | crane-plumbing-4 | toilet-paper-4 |
  cleaning-tool-5 + crane-plumbing-4 | toilet-paper-4 | shop-furniture-4 | cabinet-transport-7 extra |
  sewing-curtains-4 | pinata-candy-5 | sewing-curtains-4 | pinata-candy-4 | pinata-candy-5 |
  shop-furniture-4 | sewing-curtains-4 | shop-storage-4 + crane-plumbing-4 + toilet-paper-3 |
  pinata-candy-4 | sewing-curtains-4 | sewing-curtains-4 | pinata-candy-5 | crane-plumbing-4 |
  sewing-curtains-4 | repair-tool-7 extra | repair-lighting-4 |
  shop-furniture-4 + pinata-candy-4 + cabinet-transport-3 | sewing-curtains-4 | repair-lighting-4 |
  repair-tool-4 + pinata-candy-4 + cabinet-transport-3 | sewing-curtains-4 | shop-furniture-4 |
  design-tool-5 + design-food-4 | crane-plumbing-4 | shop-storage-4 | sewing-curtains-4 |
  crane-plumbing-5 + shop-furniture-5 extra | pinata-candy-4 | repair-lighting-4 |
  sewing-curtains-6 + crane-plumbing-5 extra | shop-furniture-4 | shop-storage-5 + shop-furniture-5 extra |
  design-tool-4 | crane-plumbing-4 | repair-lighting-5 | repair-tool-5 | shop-furniture-4 | pinata-candy-5 |
  cabinet-transport-5 | sewing-curtains-4 | repair-tool-4 |
  sewing-curtains-4 + shop-furniture-4 + pinata-candy-3 | crane-plumbing-4 | repair-tool-4 |
  cabinet-transport-7 extra | sewing-curtains-4 | pinata-candy-5 | pinata-candy-4 | shop-furniture-4 |
  sewing-curtains-5 | crane-plumbing-4 | shop-storage-4 |
  pinata-candy-4 + shop-furniture-4 + sewing-curtains-3 | crane-plumbing-4 | cabinet-transport-4 |
  sewing-curtains-4 | pinata-candy-5 | shop-furniture-4 | sewing-curtains-4 | cabinet-transport-7 extra |
  pinata-candy-4 | crane-plumbing-4 + shop-furniture-4 + sewing-curtains-3 | shop-storage-4 |
  pinata-candy-4 | crane-plumbing-5 + shop-furniture-4 | sewing-curtains-4 | repair-tool-4 |
  pinata-candy-5 + cabinet-transport-4 | design-food-4 | design-tool-4 | pinata-candy-4 |
  sewing-curtains-4 + design-tool-4 + shop-furniture-3 | sewing-curtains-4 | pinata-candy-4 |
  repair-tool-6 + repair-lighting-5 extra | shop-furniture-4 | sewing-curtains-5 | pinata-candy-4 |
  repair-tool-4 | crane-plumbing-5 | shop-storage-4 | shop-furniture-4 | sewing-curtains-5 |
  pinata-candy-4 | crane-plumbing-4
`);
