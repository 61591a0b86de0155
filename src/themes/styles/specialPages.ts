import type { Sheets } from '@/framework/ui/styles';

export const specialPages = {
  $rules_gridElements: {
    container: {},
    bannerTopWrapper: {},
    bannerItemWrapper: {},
    bannerTopImg: {},
    bannerText: {},
    bannerBottomImg: {},
    bannerBottomText: {},
    marginTopSemi: {},
  },
  views: {
    $rules_titlesSlider: {
      container: {},
      btnWrapper: {},
      btnText: {},
      marginRight: {},
      marginLeft20: {},
      marginRight20: {},
      marginLeft12: {},
      marginRight12: {},
      subScrollWrapper: {},
      selectedCategory: {},
      subBtnWrapper: {},
      subBtnText: {},
    },
  },
} satisfies Sheets;
