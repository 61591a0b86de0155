import { useEffect, useEffectEvent } from 'react';
import type { Translation } from '@/framework/core/locale/Translation';
import type { AuthorizationConfig, AuthorizationResult } from '@/framework/core/platform/authorization';
import { resetUrlParams } from '@/framework/core/store/appEvents';
import { useFields } from '@/framework/core/store/hooks';
import { Text, TouchableOpacity, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';
import { useZuventaLogin } from './useZuventaLogin';

interface Props {
  login: (params: { code: string; state: string }, redirectUri: string) => void;
  config: AuthorizationConfig;
  buttonText: Translation;
  disabled?: boolean;
  sandbox?: boolean;
  buttonStyle?: ClassName;
  buttonDisableStyle?: ClassName;
  whiteBoxStyle?: ClassName;
  redDotStyle?: ClassName;
  textStyle?: ClassName;
}

/** Opens the provider's authorization page, and hands its code to `login`. */
export const ZuventaSignIn = ({
  login,
  config,
  buttonText,
  disabled = false,
  sandbox,
  buttonStyle = 'zuventa.signInButton.button',
  buttonDisableStyle = 'zuventa.signInButton.disabled',
  whiteBoxStyle = 'zuventa.signInButton.whiteBox',
  redDotStyle = 'zuventa.signInButton.redDot',
  textStyle = 'zuventa.signInButton.buttonText',
}: Props) => {
  const { request, response, promptAsync } = useZuventaLogin(config, sandbox);
  const { linkQuery } = useFields(({ app }) => ({ linkQuery: app.deepLinkParams.query }));

  const loginWith = ({ code, state }: Record<string, unknown> = {}) => {
    if (!code || typeof code !== 'string' || state !== request.state) return false;
    login({ code, state }, request.redirectUri);
    return true;
  };
  const handleResponse = useEffectEvent((result: AuthorizationResult) => {
    if (result.type === 'success') loginWith(result.params);
    // On Android the redirect may reach the app as an incoming link, and the prompt only sees its view close.
    if (result.type === 'dismiss' && loginWith(linkQuery)) resetUrlParams();
  });
  useEffect(() => {
    if (response) handleResponse(response);
  }, [response]);

  return (
    <TouchableOpacity className={[buttonStyle, disabled && buttonDisableStyle].flat()} disabled={disabled} onPress={promptAsync}>
      <View className={whiteBoxStyle}>
        <View className={redDotStyle} />
      </View>
      <Text className={textStyle}>{buttonText}</Text>
    </TouchableOpacity>
  );
};
