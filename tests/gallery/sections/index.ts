import type { ComponentType } from 'react';
import { Basics } from './Basics';
import { Choices } from './Choices';
import { Display } from './Display';
import { Fields } from './Fields';
import { Headers } from './Headers';
import { LongList, PlainList, Sheet, Tabs } from './Scrolling';
import { SideMenu } from './SideMenu';
import { WebPage } from './WebPage';
import { Windows } from './Windows';

/** The pages of the gallery, by the name that stands in their address. */
export const sections: Record<string, ComponentType> = {
  Basics,
  Headers,
  PlainList,
  LongList,
  Tabs,
  Sheet,
  WebPage,
  Fields,
  Choices,
  Display,
  Windows,
  SideMenu,
};
