import type { Sheets } from '@/framework/ui/styles';

export const accountSettings = {
  $rules_gridElements: {
    container: { flex: 1, backgroundColor: '#fff' },
  },
  views: {
    $rules_anonymizeUser: {
      buttonContainer: { margin: 15, padding: 15, borderWidth: 1, borderColor: '#000', backgroundColor: '#fff' },
      buttonText: { color: '#000', textAlign: 'center' },
    },
  },
} satisfies Sheets;
