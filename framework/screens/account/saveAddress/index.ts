import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { SaveAddressGrid } from './SaveAddressGrid';
import { useSaveAddress } from './useSaveAddress';

export const SaveAddress = PersonalScreenFactory(SaveAddressGrid, useSaveAddress);
