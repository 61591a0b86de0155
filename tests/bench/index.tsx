import { registerRootComponent } from 'expo';
import { lazy } from 'react';
import type { BarePage } from './BareList';
import { EmptyApp } from './EmptyApp';

/** Loaded apart, so that the empty app isn't slowed by it. */
const BareList = lazy(() => import('./BareList').then(({ BareList }) => ({ default: BareList })));

const { barePage } = globalThis as { barePage?: BarePage };

/** What the bench holds the app against: the empty app, or the bare list once the bench has put its tiles into the page. */
registerRootComponent(barePage ? () => <BareList {...barePage} /> : EmptyApp);
