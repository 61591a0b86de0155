import type { Page } from '@playwright/test';
import type { Json } from '@/framework/core/http/request';

/** The running app's store. The app has no door for tests, so it is looked for where React keeps it. */
export const storeOf = (page: Page) =>
  page.evaluateHandle(() => {
    const storeIn = (node: Json): Json => node && (node.memoizedProps?.store ?? storeIn(node.child) ?? storeIn(node.sibling));
    const [, root] =
      Object.entries(document.getElementById('root') ?? {}).find(([key]) => key.startsWith('__reactContainer')) ?? [];
    return storeIn((root as Json).stateNode.current);
  });
