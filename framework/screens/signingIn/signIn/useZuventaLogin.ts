import { useState } from 'react';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import {
  type AuthorizationConfig,
  type AuthorizationResult,
  createAuthorizationRequest,
} from '@/framework/core/platform/authorization';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { dispatch } from '@/framework/core/store/hooks';

const endpointOf = (sandbox: boolean) => {
  const { liveHost, sandboxHost } = ServiceContainer.get('projectConfig').zuventa;
  return `${(sandbox ? sandboxHost : liveHost).replace(/\/+$/, '')}/oauth/authorize`;
};

/** One authorization request at the fast sign-in's provider, for as long as the calling component is mounted. */
export const useZuventaLogin = (config: AuthorizationConfig, sandbox = false) => {
  const [request] = useState(() => createAuthorizationRequest(endpointOf(sandbox), config));
  const [response, setResponse] = useState<AuthorizationResult>();

  // The prompt rejects on a phone without a browser.
  const promptAsync = () => request.prompt().then(setResponse, () => dispatch(openFailureSnackBar()));

  return { request, response, promptAsync };
};
