import { profileState, profile as shared } from '@/framework/containers/profile';
import { ProfileActions } from '@/framework/containers/profile/actions';
import { ProfileMappers } from '@/framework/containers/profile/mappers';
import type { Profile, ProfileForm } from '@/framework/containers/profile/records';
import { NO_ERROR } from '@/framework/containers/shared/ContainerError';
import { inBackground } from '@/framework/containers/shared/inBackground';
import { container } from '@/framework/core/container/container';
import { keySelectorMapper } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { action } from '@/framework/core/store/types';
import type { ValidationResult } from '@/framework/core/validation';

class CustomProfileMappers extends ProfileMappers {
  override profileMapper(body: Json): Profile {
    const { extraData, ...fields } = super.profileMapper(body);
    return { ...fields, attributes: keySelectorMapper(body, this.$profile.ATTRIBUTES) };
  }
}

class Action extends ProfileActions {
  hideLoyaltyWelcome = () => action('HIDE_LOYALTY_WELCOME_MODAL');
  toggleQuitModalVisibility = (show: boolean) => action(show ? 'SHOW_QUIT_LOYALTY_MODAL' : 'HIDE_QUIT_LOYALTY_MODAL');

  /** As JSON, for the sake of the nested attributes. Whoever joins the club is welcomed instead of told that it was saved. */
  override setProfileForm = (form: ProfileForm, validation?: ValidationResult, hasSmsStep = false, joinsClub = false) =>
    this.save(form, validation, hasSmsStep, (data) => [
      action(joinsClub ? 'PROFILE_FULFILLED_AS_NEW_LOYALTY_MEMBER' : 'SET_PROFILE', { data }),
      inBackground('auth.getCurrentUser'),
    ]);
}

/** This shop has a loyalty club, which is joined and left in the profile. */
export const profile = container({
  ...shared,
  state: { ...profileState, loyaltyWelcomeVisible: false, showQuitLoyaltyModal: false },
  model: CustomProfileMappers,
  actions: Action,
  steps: {
    ...shared.steps,
    PROFILE_FULFILLED_AS_NEW_LOYALTY_MEMBER: {
      set: ({ data }) => ({ loyaltyWelcomeVisible: true, profile: data, pending: false, error: NO_ERROR }),
    },
    HIDE_LOYALTY_WELCOME_MODAL: { set: { loyaltyWelcomeVisible: false } },
    SHOW_QUIT_LOYALTY_MODAL: { set: { showQuitLoyaltyModal: true } },
    HIDE_QUIT_LOYALTY_MODAL: { set: { showQuitLoyaltyModal: false } },
  },
});
