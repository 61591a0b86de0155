import { useMemo } from 'react';
import { useWidgetFetch } from '@/framework/containers/widgets/useWidgetFetch';
import type { ShopResponse } from '@/framework/core/http/request';
import { useReloadWhenEmpty } from '@/framework/screens/shared/useReloadWhenEmpty';

/** A content widget as the record that `map` makes of it. There is no `content` while it loads or after a failure. */
export const useWidgetContent = <Content>(slug: string | undefined, map: (widget: ShopResponse) => Content) => {
  const { data, loading, error, reload } = useWidgetFetch(slug);
  const content = useMemo(() => (data && !error ? map(data) : undefined), [data, error, map]);
  useReloadWhenEmpty({ isEmpty: !content, isLoading: loading, load: reload });
  return { content, page: { pending: loading, failed: !content } };
};
