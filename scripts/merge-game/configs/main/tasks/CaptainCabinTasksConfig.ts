import { orders } from './orders';

export const CaptainCabinTasksConfig = orders(`
  toilet-paper-4 | pinata-candy-4 + toilet-paper-4 | sewing-curtains-4 | cabinet-transport-4 |
  crane-plumbing-5 + shop-furniture-5 extra | toilet-paper-4 | pinata-candy-5 | cabinet-transport-5 |
  sewing-curtains-4 | repair-tool-4 + shop-storage-4 | crane-plumbing-4 | shop-furniture-5 |
  sewing-curtains-4 + toilet-paper-4 | shop-storage-4 | crane-plumbing-4 | toilet-paper-4 |
  sewing-curtains-4 + pinata-candy-4 | toilet-paper-4 | shop-furniture-4 |
  cabinet-transport-6 + sewing-curtains-4 extra | pinata-candy-4 | toilet-paper-4 + crane-plumbing-4 |
  shop-furniture-4 | sewing-curtains-4 | pinata-candy-4 + shop-storage-4 | crane-plumbing-4 |
  toilet-paper-4 | shop-furniture-4 + repair-tool-4 | repair-lighting-4 | cleaning-detergent-4 |
  toilet-paper-4 | toilet-paper-5 | cleaning-tool-4 | sewing-curtains-4 |
  repair-tool-5 + pinata-candy-5 extra | cabinet-transport-4 | toilet-paper-4 + sewing-curtains-4 |
  cleaning-tool-4 | pinata-candy-4 | cabinet-transport-4 + crane-plumbing-3 + shop-furniture-3 |
  sewing-curtains-4 | toilet-paper-4 | shop-storage-4 + shop-furniture-3 + crane-plumbing-3 |
  shop-furniture-4 | repair-tool-4 | crane-plumbing-4 | toilet-paper-5 | sewing-curtains-4 |
  shop-furniture-4 | pinata-candy-5 + cabinet-transport-5 extra | crane-plumbing-4 |
  sewing-curtains-4 + shop-furniture-4 | pinata-candy-4 | cabinet-transport-4 |
  sewing-curtains-4 + cleaning-tool-4 | repair-lighting-4 | repair-tool-4 | toilet-paper-5 |
  cleaning-detergent-4 | cleaning-tool-4
`);
