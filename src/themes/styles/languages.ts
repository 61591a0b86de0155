import type { Sheets } from '@/framework/ui/styles';
import { text } from '@/src/themes/looks';

const outline = { borderWidth: 0.5, borderColor: '#ddd' };

export const languages = {
  $rules_gridElements: {
    container: { backgroundColor: '#fff' },
    content: { marginHorizontal: 15, paddingBottom: 30, backgroundColor: '#fff' },
    titleWrapper: { ...outline, marginTop: 30, padding: 10, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
    title: text(16),
    languagesContainer: { ...outline, paddingHorizontal: 20, paddingVertical: 10 },
    languageWrapper: { paddingVertical: 5 },
  },
} satisfies Sheets;
