import type { Sheets } from '@/framework/ui/styles';
import { Metrics } from '@/framework/ui/tokens';
import { addShadowtoBottom } from '@/src/themes/looks';

export const changeEmail = {
  $rules_gridElements: {
    container: { backgroundColor: '#fff' },
    mainContent: { paddingHorizontal: Metrics.doubleBaseMargin, paddingBottom: Metrics.doubleBaseMargin },
    content: addShadowtoBottom({
      alignSelf: 'stretch',
      marginTop: 20,
      padding: 15,
      borderWidth: 0.5,
      borderColor: '#ddd',
      borderRadius: 2,
      backgroundColor: '#fff',
      shadow: true,
    }),
  },
  $rules_navigation: {
    navigationContainer: {},
  },
} satisfies Sheets;
