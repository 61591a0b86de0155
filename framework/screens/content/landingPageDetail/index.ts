import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { LandingPageDetailGrid } from './LandingPageDetailGrid';
import { useLandingPageDetail } from './useLandingPageDetail';

export const LandingPageDetail = ScreenFactory(LandingPageDetailGrid, useLandingPageDetail);
