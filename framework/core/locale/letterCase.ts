import { ServiceContainer } from '@/framework/core/serviceContainer';

// Use these in place of the style `textTransform`, which follows the phone's locale or none and so breaks Turkish i and I.

/** In the app's language: "Siparişleri" → "SİPARİŞLERİ". */
export const upperCase = (text: string) => text.toLocaleUpperCase(ServiceContainer.get('language')?.key);

/** Upper-cases the first letter of each word and leaves the others as they are. */
export const capitalize = (text: string) => text.replace(/(^|\s)\S/g, upperCase);
