import type { InputProps } from '@/framework/ui/kit';

/** What makes a field one for an e-mail address: its keyboard, the phone's suggestion, and no corrections. */
export const emailField = {
  keyboardType: 'email-address',
  autoComplete: 'email',
  autoCapitalize: 'none',
  autoCorrect: false,
} satisfies InputProps;
