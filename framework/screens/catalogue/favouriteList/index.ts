import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { FavouriteListGrid } from './FavouriteListGrid';
import { useFavouriteList } from './useFavouriteList';

export const FavouriteList = PersonalScreenFactory(FavouriteListGrid, useFavouriteList, 'FavouriteTab');
