import { useEffect, useState } from 'react';
import { type Failure, readable, type ShopResponse } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';

interface WidgetState {
  /** The whole response: the widget's fields lie under `data.data.attributes`. */
  data?: ShopResponse;
  /** Until the first response only: what was loaded stays on the screen while another slug is on its way. */
  loading: boolean;
  error?: Failure;
}

const NOTHING: WidgetState = { loading: false };

/** A piece of content that the shop's editors keep under a slug. Without a slug nothing is requested. */
export const useWidgetFetch = (slug: string | undefined) => {
  const [state, setState] = useState<WidgetState>({ loading: true });
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt is another request
  useEffect(() => {
    if (!slug) return;
    let isWanted = true;
    setState((before) => (before.error ? { loading: true } : before));
    const settle = (outcome: Partial<WidgetState>) => {
      if (isWanted) setState((before) => ({ ...before, ...outcome, loading: false }));
    };
    ServiceContainer.get('request')({ url: `${ServiceContainer.get('integrationMaps').urls.WIDGETS_BASE}${slug}` })
      .then((response) => settle({ data: readable(response), error: undefined }))
      .catch((error: Failure) => settle({ error }));
    return () => {
      isWanted = false;
    };
  }, [slug, attempt]);

  return { ...(slug ? state : NOTHING), reload: () => setAttempt(attempt + 1) };
};
