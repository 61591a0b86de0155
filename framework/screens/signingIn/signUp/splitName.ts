import { alphabetic } from '@/framework/core/formatting';

/** The form's three name fields. The last word is the last name; a single word is the first name. */
export const splitName = (typed: string) => {
  const full_name = alphabetic(typed);
  const words = full_name.split(' ');
  const last_name = (words.length > 1 && words.pop()) || '';
  return { full_name, first_name: words.join(' '), last_name };
};
