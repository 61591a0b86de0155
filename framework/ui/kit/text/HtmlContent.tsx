import { type ComponentType, lazy, Suspense } from 'react';
import { reportFault } from '@/framework/core/faults';
import { ErrorBoundary } from '@/framework/ui/kit/layout/ErrorBoundary';
import type { HtmlDocumentProps } from './HtmlDocument';
import { Text } from './Text';

/** Where the renderer can't be fetched, or throws on the markup, the shopper still gets the words. */
const BareWords = ({ content, className }: HtmlDocumentProps) => (
  <Text className={className} safelyTranslation>
    {String(content)
      .replace(/(\s*<[^>]*>)+\s*/g, ' ')
      .trim()}
  </Text>
);

/** The renderer is big and few screens need it. */
const HtmlDocument = lazy<ComponentType<HtmlDocumentProps>>(async () => ({
  default: await import('./HtmlDocument').then(
    (loaded) => loaded.HtmlDocument,
    (fault) => {
      reportFault(fault);
      return BareWords;
    },
  ),
}));

/** An HTML text of the shop's content, in a screen's own type. */
export const HtmlText = (props: HtmlDocumentProps) => (
  <ErrorBoundary fallback={() => <BareWords {...props} />}>
    <Suspense>
      <HtmlDocument {...props} />
    </Suspense>
  </ErrorBoundary>
);

/** @edition An HTML text in the kit's type, with tables of equal cells and lists without bullets. */
export const HtmlContent = (props: Pick<HtmlDocumentProps, 'content' | 'onLinkPress'>) => (
  <HtmlText {...props} className="elements.htmlContent.baseFont" strongClassName="elements.htmlContent.strong" plainBlocks />
);
