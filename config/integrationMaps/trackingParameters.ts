/** What campaigns write into a link's query for analytics. A "*" ends a prefix. */
export const trackingParameters = [
  'utm_*',
  'gclid',
  'gad_*',
  'gbraid',
  'wbraid',
  'srsltid',
  'fbclid',
  'companyid',
  'adjust_*',
  'adj_*',
];
