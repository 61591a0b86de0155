import type { HeaderProps } from '@/framework/ui/kit';

/** The right side of a header with the basket and no search. */
export const basketOnly: HeaderProps['rightContent'] = (renderButton) => renderButton('basket');
