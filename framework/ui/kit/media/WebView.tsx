import { type WebViewProps as PlatformProps, WebView as PlatformWebView } from '@/framework/ui/platform/WebView';
import { type ClassName, getStyle, type Styled } from '@/framework/ui/styles';

export interface WebViewProps extends Omit<PlatformProps, 'style' | 'containerStyle'>, Styled {
  containerStyleClassName?: ClassName;
}

export const WebView = ({ className, defaultStyle, containerStyleClassName, ...props }: WebViewProps) => (
  <PlatformWebView {...props} style={getStyle(className, defaultStyle)} containerStyle={getStyle(containerStyleClassName)} />
);
