export { ProductAccordion } from './ProductAccordion';
