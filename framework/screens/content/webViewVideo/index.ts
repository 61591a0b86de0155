import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { useWebViewVideo } from './useWebViewVideo';
import { WebViewVideoGrid } from './WebViewVideoGrid';

export const WebViewVideo = ScreenFactory(WebViewVideoGrid, useWebViewVideo);
