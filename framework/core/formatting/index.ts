export * from './dates';
export * from './images';
export * from './prices';
export * from './records';
export * from './styles';
export * from './texts';
