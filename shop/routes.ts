import type { Routes } from './http/router';
import { mediaRoutes } from './media/routes';
import { phonePage } from './pages/phone';
import { sessionRoutes } from './session/routes';

/** Everything that the shop answers, one table for each domain. */
export const routes: Routes[] = [
  { 'GET /phone': () => phonePage },
  sessionRoutes,
  mediaRoutes,
  // one line for each domain
];
