import { PersonalScreenFactory } from '@/framework/screens/shared/PersonalScreenFactory';
import { ContactGrid } from './ContactGrid';
import { useContact } from './useContact';

export const Contact = PersonalScreenFactory(ContactGrid, useContact);
