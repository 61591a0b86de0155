export * from './dates';
export * from './images';
export * from './prices';
export * from './records';
export * from './texts';
