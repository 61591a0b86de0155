import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { FaqGrid } from './FaqGrid';
import { useFaq } from './useFaq';

export const Faq = ScreenFactory(FaqGrid, useFaq);
