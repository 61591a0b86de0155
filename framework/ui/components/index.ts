export { Price } from './Price';
export { Text } from './Text';
export { BasketBadge } from './BasketBadge';
