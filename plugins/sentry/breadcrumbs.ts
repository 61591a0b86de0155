import type { Breadcrumb } from '@sentry/react-native';

/** A request's query may hold the fast sign-in's code, and a console line anything. The native half keeps the query by itself. */
export const beforeBreadcrumb = (breadcrumb: Breadcrumb): Breadcrumb | null => {
  if (breadcrumb.category === 'console') return null;
  if (!breadcrumb.data) return breadcrumb;
  const { 'http.query': _query, 'http.fragment': _fragment, ...data } = breadcrumb.data;
  if (typeof data.url === 'string') data.url = data.url.replace(/[?#].*/s, '');
  return { ...breadcrumb, data };
};

/** The native half's breadcrumbs join a report only when it is sent. */
export const beforeSend = <Report extends { breadcrumbs?: Breadcrumb[] }>(report: Report): Report => ({
  ...report,
  breadcrumbs: report.breadcrumbs?.flatMap((breadcrumb) => beforeBreadcrumb(breadcrumb) ?? []),
});
