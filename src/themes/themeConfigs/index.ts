import { appSettings } from './appSettings';
import { categoryPage } from './categoryPage';
import { checkoutSuccessPage } from './checkoutSuccessPage';
import { elements } from './elements';
import { fonts } from './fonts';
import { form } from './form';
import { general } from './general';
import { header } from './header';
import { homePage } from './homePage';
import { images } from './images';
import { navbar } from './navbar';
import { navigation } from './navigation';
import { productListPage } from './productListPage';
import { search } from './search';
import { searchComponent } from './searchComponent';
import { sidebar } from './sidebar';
import { snackBar } from './snackBar';
import { spinner } from './spinner';
import { textStatuses } from './textStatuses';
import { touchableOpacity } from './touchableOpacity';

/** Theme settings by section; the feature switches are `appSettings`. */
export const themeConfigs = {
  navbar,
  general,
  textStatuses,
  touchableOpacity,
  form,
  spinner,
  snackBar,
  sidebar,
  header,
  searchComponent,
  appSettings,
  homePage,
  categoryPage,
  checkoutSuccessPage,
  navigation,
  productListPage,
  search,
  elements,
  fonts,
  images,
};
