import { lazy } from 'react';

/** Only an edition whose lines can be swiped loads the gesture packages for them. */
export const LazySwipeRow = lazy(async () => ({ default: (await import('@/framework/ui/platform/gestures')).SwipeRow }));
