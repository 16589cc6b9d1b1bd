import { orders } from './orders';

export const RudurCafeTasksConfig = orders(`
  crane-plumbing-4 | sewing-curtains-4 + shop-furniture-4 | pinata-candy-4 | cleaning-tool-4 |
  crane-plumbing-5 + shop-furniture-4 | shop-storage-4 | sewing-curtains-4 + cabinet-transport-5 |
  pinata-candy-4 | shop-furniture-4 | cleaning-tool-5 | toilet-paper-4 | sewing-curtains-4 |
  pinata-candy-4 + cabinet-transport-3 + cleaning-detergent-3 | toilet-paper-4 | crane-plumbing-4 |
  sewing-curtains-4 | pinata-candy-5 | cabinet-transport-5 | sewing-curtains-4 |
  shop-furniture-6 + crane-plumbing-4 extra | pinata-candy-4 | cabinet-transport-4 + sewing-curtains-4 |
  shop-storage-4 | crane-plumbing-4 | cleaning-detergent-4 + toilet-paper-4 | cleaning-tool-4 |
  toilet-paper-4 | cleaning-tool-4 + cleaning-detergent-3 + sewing-curtains-3 | repair-tool-4 |
  repair-lighting-4 | sewing-curtains-4 | crane-plumbing-5 | shop-furniture-4 | toilet-paper-4 |
  pinata-candy-5 + sewing-curtains-5 extra | cabinet-transport-5 |
  repair-tool-4 + shop-furniture-3 + pinata-candy-3 | crane-plumbing-4 | cabinet-transport-4 |
  cleaning-tool-4 + sewing-curtains-4 | shop-storage-4 | toilet-paper-4 |
  cleaning-tool-4 + cleaning-detergent-3 + pinata-candy-3 | repair-tool-4 | toilet-paper-4 |
  cleaning-tool-4 | toilet-paper-4 + shop-furniture-3 + cleaning-detergent-3 | pinata-candy-4 |
  cabinet-transport-4 | sewing-curtains-5 + pinata-candy-4 | cleaning-tool-4 | repair-lighting-5 |
  repair-tool-5 | cabinet-transport-4 | sewing-curtains-4 + repair-tool-3 + pinata-candy-3 |
  toilet-paper-4 | cleaning-tool-4 | cleaning-detergent-5 | repair-tool-4 | shop-furniture-4 |
  cleaning-tool-5 | toilet-paper-4 + sewing-curtains-4 | cabinet-transport-5 | pinata-candy-4 |
  repair-tool-6 + toilet-paper-4 extra | sewing-curtains-4 | cabinet-transport-4 + pinata-candy-4 |
  cleaning-tool-4 | repair-lighting-4 | sewing-curtains-4 + crane-plumbing-3 + shop-furniture-3 |
  shop-storage-4 | pinata-candy-4 | crane-plumbing-4 + shop-furniture-4 | repair-tool-4 | repair-lighting-4
`);
