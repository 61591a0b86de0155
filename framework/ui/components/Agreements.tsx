import axios from 'axios';
import { useEffect, useState } from 'react';
import { read } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { shopUrl } from '@/framework/core/http/shopUrl';
import type { Translation } from '@/framework/core/locale/Translation';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { Spinner } from '@/framework/ui/kit';
import { PdfDocument } from './PdfDocument';

interface Props {
  /** The document's field in the shop's widget, such as "kvkk_membership". */
  agreement: string;
  /** Names the document for screen readers. */
  title?: Translation | string;
}

const TIMEOUT_MS = 30_000;

/** The documents are public, so they are asked for without the app's headers. A failure leaves none. */
const fetchDocuments = (): Promise<Json> => {
  const { WIDGETS_BASE, KVKK_PDF } = ServiceContainer.get('integrationMaps').urls;
  return axios.get(shopUrl(WIDGETS_BASE + KVKK_PDF), { timeout: TIMEOUT_MS }).then(
    ({ data }) => data?.attributes ?? {},
    () => ({}),
  );
};

/** One of the shop's legal documents. It fills its parent, and stays empty when the document can't be had. */
export const Agreements = ({ agreement, title = 'PDF' }: Props) => {
  const [documents, setDocuments] = useState<Json>();
  useEffect(() => void fetchDocuments().then(setDocuments), []);
  if (!documents) return <Spinner styleName="centerPadding" />;

  return <PdfDocument url={read(documents, `${agreement}.kwargs.url`)} title={title} />;
};
