import type { Sheets } from '@/framework/ui/styles';

/** The colours tell the shopper which kind of message it is. */
const ink = { information: '#0c5460', success: '#155724', failure: '#721c24', warning: '#856404' };

export const partials = {
  $rules_snackBar: {
    container: { flexDirection: 'row', alignItems: 'center', flexGrow: 0, overflow: 'hidden', backgroundColor: '#d1ecf1' },
    containerSuccess: { backgroundColor: '#d4edda' },
    containerFailure: { backgroundColor: '#f8d7da' },
    containerWarning: { backgroundColor: '#fff3cd' },
    textContainer: { flex: 1, padding: 15 },
    text: { color: ink.information, textAlign: 'left' },
    textSuccess: { color: ink.success },
    textFailure: { color: ink.failure },
    textWarning: { color: ink.warning },
    actionContainer: { flexGrow: 0, padding: 15, alignItems: 'center', justifyContent: 'center' },
    actionContainerSuccess: {},
    actionContainerFailure: {},
    actionContainerWarning: {},
    actionText: { fontFamily: 'primaryBold', fontSize: 18, lineHeight: 23.4, color: ink.information },
    actionTextSuccess: { color: ink.success },
    actionTextFailure: { color: ink.failure },
    actionTextWarning: { color: ink.warning },
  },
} satisfies Sheets;
