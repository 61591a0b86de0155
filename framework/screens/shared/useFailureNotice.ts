import { useEffect } from 'react';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import { dispatch } from '@/framework/core/store/hooks';

/** Tells of a failed load in the snack bar, for a screen that goes on to show what it had. */
export const useFailureNotice = (hasFailed: boolean) =>
  useEffect(() => {
    if (hasFailed) dispatch(openFailureSnackBar());
  }, [hasFailed]);
