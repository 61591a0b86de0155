export { Price } from './Price';
export { Text } from './Text';
