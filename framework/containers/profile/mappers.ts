import { keySelectorMapper, readFields } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { Profile } from './records';

export class ProfileMappers {
  protected readonly $profile = ServiceContainer.get('integrationMaps').profile;

  profileMapper(body: Json): Profile {
    return {
      ...readFields(body, this.$profile, {
        firstName: 'FIRST_NAME',
        lastName: 'LAST_NAME',
        emailAllowed: 'EMAIL_ALLOWED',
        smsAllowed: 'SMS_ALLOWED',
        phone: 'PHONE',
        email: 'EMAIL',
        gender: 'GENDER',
        dateOfBirth: 'DATE_OF_BIRTH',
        genders: 'GENDERS',
      }),
      extraData: keySelectorMapper(body, this.$profile.EXTRA_DATA),
    };
  }
}
