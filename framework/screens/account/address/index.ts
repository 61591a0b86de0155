import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { AddressGrid } from './AddressGrid';
import { useAddress } from './useAddress';

export const Address = PersonalScreenFactory(AddressGrid, useAddress);
