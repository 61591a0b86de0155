import { type RequestSteps, requestSteps } from '@/framework/containers/shared/requestSteps';
import type { Failure, ShopResponse } from '@/framework/core/http/request';
import { type Action, action, type Deferred } from '@/framework/core/store/types';

/** One count for both containers that load and save the profile. */
let answeredSaves = 0;

/** For the response to a save. */
export const noteSave = (response: ShopResponse) => {
  answeredSaves++;
  return response;
};

interface ProfileLoad extends Pick<RequestSteps, 'request'> {
  pending?: Action;
  rejected: (failure: Failure) => Action;
}

/**
 * A load during which a save was answered may have read the record before it, and the next save would send the old values.
 * Such a load is sent once more, behind the dialog that tells of the save.
 */
export const loadProfile = ({ pending, request, rejected }: ProfileLoad, isRepeated = false): Deferred<Promise<boolean>> => {
  const savesBefore = answeredSaves;
  return requestSteps({
    pending,
    request,
    fulfilled: (data) =>
      answeredSaves === savesBefore ? action('FETCH_PROFILE', { data, isRepeated }) : loadProfile({ request, rejected }, true),
    rejected: (failure) => ({ ...rejected(failure), isRepeated }),
    personal: true,
  });
};
