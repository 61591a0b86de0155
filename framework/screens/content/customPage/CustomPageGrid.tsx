import type { ComponentType } from 'react';
import { Page } from '@/framework/screens/shared/Page';
import { Campaigns } from './Campaigns';

const COMPONENTS = new Map<string, ComponentType>([['campaigns', Campaigns]]);

/** The page components that the route names, in order. Each brings its own header; without any, a bare one leads back. */
export const CustomPageGrid = ({ parts }: { parts: readonly { key: string }[] }) => {
  const components = parts.flatMap(({ key }) => COMPONENTS.get(key) ?? []);
  // biome-ignore lint/suspicious/noArrayIndexKey: a component may be named twice, and the order never changes
  return components.length ? components.map((Component, place) => <Component key={place} />) : <Page />;
};
