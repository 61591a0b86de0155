import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { FavouriteListGrid } from './FavouriteListGrid';
import { useFavouriteList } from './useFavouriteList';

export const FavouriteList = ScreenFactory(FavouriteListGrid, useFavouriteList);
