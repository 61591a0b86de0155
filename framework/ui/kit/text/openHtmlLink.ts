import { openOutside } from '@/framework/core/platform/openOutside';

/** What a link in the shop's HTML does by default. Other schemes could start any app on the phone. */
export const openHtmlLink = (_event: unknown, href: string) => void (/^(https?|mailto|tel):/i.test(href) && openOutside(href));
