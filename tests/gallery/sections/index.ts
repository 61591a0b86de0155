import type { ComponentType } from 'react';
import { Choices } from './Choices';
import { Display } from './Display';
import { Fields } from './Fields';
import { SideMenu } from './SideMenu';
import { Windows } from './Windows';

/** The pages of the gallery, by the name that stands in their address. */
export const sections: Record<string, ComponentType> = { Fields, Choices, Display, Windows, SideMenu };
