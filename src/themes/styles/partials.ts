import type { Sheets } from '@/framework/ui/styles';

export const partials = {
  $rules_snackBar: {
    container: {},
    containerSuccess: {},
    containerFailure: {},
    containerWarning: {},
    textContainer: {},
    text: {},
    textSuccess: {},
    textFailure: {},
    textWarning: {},
    actionContainer: {},
    actionContainerSuccess: {},
    actionContainerFailure: {},
    actionContainerWarning: {},
    actionText: {},
    actionTextSuccess: {},
    actionTextFailure: {},
    actionTextWarning: {},
  },
} satisfies Sheets;
