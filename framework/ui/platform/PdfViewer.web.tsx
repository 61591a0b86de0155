const fill = { flex: 1, width: '100%', border: 0 };

/** The address comes from the shop's content, and one of another kind could run in the app's own page. */
const WEB_ADDRESS = /^https?:\/\//i;

export const PdfViewer: typeof import('./PdfViewer').PdfViewer = ({ uri, title }) =>
  WEB_ADDRESS.test(uri) ? <iframe src={uri} title={title} style={fill} /> : null;
