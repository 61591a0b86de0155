import { type ComponentProps, memo } from 'react';
import { Text as KitText } from '@/framework/ui/kit';

export type TextProps = Omit<ComponentProps<typeof KitText>, 'safelyTranslation'>;

/** What screens write with: text entries are translated, the shop's own words and numbers are shown as they come. */
export const Text = memo((props: TextProps) => <KitText {...props} safelyTranslation />);
