import { shopUrl } from '@/framework/core/http/shopUrl';
import type { Translation } from '@/framework/core/locale/Translation';
import { Spinner, spoken } from '@/framework/ui/kit';
import { PdfViewer } from '@/framework/ui/platform/PdfViewer';

/** The PDF at a URL from the shop's content. It fills its parent, and stays empty if the editors gave no URL or it can't be had. */
export const PdfDocument = ({ url, title }: { url: unknown; title: Translation | string }) =>
  url && typeof url === 'string' ? (
    <PdfViewer uri={shopUrl(url)} title={spoken(title)} spinner={<Spinner styleName="centerPadding" />} />
  ) : null;
