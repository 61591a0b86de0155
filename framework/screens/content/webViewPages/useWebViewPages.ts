import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { type PageMessage, spoken } from '@/framework/ui/kit';
import { getEventAction } from './bridge';

const onMessage = (message: PageMessage) => void getEventAction(message)?.();

export const useWebViewPages = ({ route }: ScreenProps<'WebViewPages'>) => ({
  url: route.params?.webViewUrl,
  label: spoken(route.params?.title) || undefined,
  onMessage,
});

export type WebViewPagesScreen = ReturnType<typeof useWebViewPages>;
