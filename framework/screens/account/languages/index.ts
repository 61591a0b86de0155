import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { LanguagesGrid } from './LanguagesGrid';
import { useLanguages } from './useLanguages';

export const Languages = ScreenFactory(LanguagesGrid, useLanguages);
