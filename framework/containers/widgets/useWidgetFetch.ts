import { useEffect, useState } from 'react';
import { type Answer, type Failure, readable } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';

interface WidgetState {
  /** The whole answer: the widget's fields lie under `data.data.attributes`. */
  data?: Answer;
  /** Until the first answer only: what was loaded stays on the screen while another slug is on its way. */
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
    const settle = (outcome: Partial<WidgetState>) => {
      if (isWanted) setState((before) => ({ ...before, ...outcome, loading: false }));
    };
    ServiceContainer.get('request')({ url: `${ServiceContainer.get('integrationMaps').urls.WIDGETS_BASE}${slug}` })
      .then((answer) => settle({ data: readable(answer), error: undefined }))
      .catch((error: Failure) => settle({ error }));
    return () => {
      isWanted = false;
    };
  }, [slug, attempt]);

  return { ...(slug ? state : NOTHING), reload: () => setAttempt(attempt + 1) };
};
