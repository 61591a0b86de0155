import { AuthRequest } from 'expo-auth-session';

export interface AuthorizationConfig {
  clientId: string;
  scopes: string[];
  /** A link with the app's own scheme. */
  redirectUri: string;
}

/** "success" only for a redirect that carries the request's own `state`. */
export type AuthorizationResult =
  { type: 'success'; params: Record<string, string> } | { type: 'dismiss' | 'cancel' | 'error' | 'locked' | 'opened' };

export interface AuthorizationRequest {
  state: string;
  /** As the provider is told it. The code can be exchanged only with the same one. */
  redirectUri: string;
  /** Opens the provider's page in the system's browser view, and resolves when that has closed. */
  prompt: () => Promise<AuthorizationResult>;
}

/** An OAuth authorization-code request without PKCE. */
export const createAuthorizationRequest = (authorizationEndpoint: string, config: AuthorizationConfig): AuthorizationRequest => {
  const request = new AuthRequest({ ...config, usePKCE: false });
  return {
    state: request.state,
    redirectUri: config.redirectUri,
    // As a task of its own, Android's browser tab would stay open behind the app after the redirect.
    prompt: () => request.promptAsync({ authorizationEndpoint }, { createTask: false }),
  };
};
