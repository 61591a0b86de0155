import { lazy, type ReactNode, Suspense, useState } from 'react';

const Pdf = lazy(() => import('react-native-pdf'));

const fill = { flex: 1 };

interface Props {
  uri: string;
  title: string;
  /** Shown until the document has come. Browsers have their own. */
  spinner: ReactNode;
}

/** Fills its parent with the document at a web address, and stays empty when it can't be had. */
export const PdfViewer = ({ uri, spinner }: Props): ReactNode => {
  const [hasFailed, setHasFailed] = useState(false);
  return (
    !hasFailed && (
      <Suspense fallback={spinner}>
        <Pdf
          source={{ uri }}
          // Left to itself the viewer takes any certificate.
          trustAllCerts={false}
          style={fill}
          renderActivityIndicator={() => <>{spinner}</>}
          onError={() => setHasFailed(true)}
        />
      </Suspense>
    )
  );
};
