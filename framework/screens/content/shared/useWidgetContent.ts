import { useMemo } from 'react';
import { useWidgetFetch } from '@/framework/containers/widgets/useWidgetFetch';
import type { ShopResponse } from '@/framework/core/http/request';
import { useLoadAgain } from '@/framework/screens/shared/useLoadAgain';

/** A content widget as the record that `map` makes of it. There is no `content` while it loads or after a failure. */
export const useWidgetContent = <Content>(slug: string | undefined, map: (widget: ShopResponse) => Content) => {
  const { data, loading, error, reload } = useWidgetFetch(slug);
  const content = useMemo(() => (data && !error ? map(data) : undefined), [data, error, map]);
  return { content, page: useLoadAgain({ hasData: content !== undefined, isLoading: loading, load: reload }) };
};
