import { lazy, type ReactNode, Suspense } from 'react';

const Pdf = lazy(() => import('react-native-pdf'));

const fill = { flex: 1 };

/** Fills its parent with the document at a web address. */
export const PdfViewer = ({ uri }: { uri: string; title: string }): ReactNode => (
  <Suspense>
    {/* Left to itself the viewer takes any certificate. */}
    <Pdf source={{ uri }} trustAllCerts={false} style={fill} />
  </Suspense>
);
