/** @edition */
export { compile, isDsl } from './compile';
export { type CollectionRule, type MapRule, ruleEngine } from './ruleEngine';
