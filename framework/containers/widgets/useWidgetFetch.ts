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

/** A piece of content that the shop's editors keep under a slug. */
export const useWidgetFetch = (slug: string) => {
  const [state, setState] = useState<WidgetState>({ loading: true });

  useEffect(() => {
    let isWanted = true;
    const settle = (outcome: Partial<WidgetState>) => {
      if (isWanted) setState((before) => ({ ...before, ...outcome, loading: false }));
    };
    ServiceContainer.get('request')({ url: `${ServiceContainer.get('integrationMaps').urls.WIDGETS_BASE}${slug}` })
      .then((answer) => settle({ data: readable(answer) }))
      .catch((error: Failure) => settle({ error }));
    return () => {
      isWanted = false;
    };
  }, [slug]);

  return state;
};
