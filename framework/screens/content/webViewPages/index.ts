import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { useWebViewPages } from './useWebViewPages';
import { WebViewPagesGrid } from './WebViewPagesGrid';

export const WebViewPages = ScreenFactory(WebViewPagesGrid, useWebViewPages);
