import { useState } from 'react';
import { LoadFailure } from '@/framework/screens/shared/LoadFailure';
import { useLoadAgain } from '@/framework/screens/shared/useLoadAgain';
import { Spinner, WebView, type WebViewProps } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

export interface WebPageProps extends Omit<WebViewProps, 'source' | 'onLoadEnd' | 'onError'> {
  uri: string;
  /** The spinner covers the page until it has come. */
  spinnerClassName: ClassName;
  /** Of the spinner, and of the message after a failure. */
  color: string;
}

/** A web page that starts again after a failure. */
export const WebPage = ({ uri, spinnerClassName, color, ...webView }: WebPageProps) => {
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  /** The view's key. This component itself stays mounted: it times the second try after a reconnect. */
  const [attempt, setAttempt] = useState(0);
  const restart = () => {
    setStatus('loading');
    setAttempt(attempt + 1);
  };
  const { pending, failed } = useLoadAgain({
    hasData: status === 'shown',
    isLoading: status === 'loading',
    load: restart,
  });
  if (failed) return <LoadFailure color={color} />;

  // The system ends the page of an app in the background. One that it ends while it loads would start for ever.
  const onEnded = () => (status === 'shown' ? restart() : setStatus('failed'));
  return (
    <>
      <WebView
        key={attempt}
        {...webView}
        source={{ uri }}
        onError={() => setStatus('failed')}
        // It follows an error too.
        onLoadEnd={() => setStatus((now) => (now === 'failed' ? now : 'shown'))}
        onContentProcessDidTerminate={onEnded}
        onRenderProcessGone={onEnded}
      />
      {pending && <Spinner containerClassName={spinnerClassName} color={color} />}
    </>
  );
};
