import { keySelectorMapper, read, readFields } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { User } from './records';

export class AuthMappers {
  protected readonly $user = ServiceContainer.get('integrationMaps').user;

  /** A guest is a response without a key, and becomes an empty record. */
  authMapper(body: Json): User | { pk?: undefined } {
    if (!read(body, this.$user.PK)) return {};
    return {
      ...readFields(body, this.$user, {
        firstName: 'FIRST_NAME',
        lastName: 'LAST_NAME',
        smsAllowed: 'SMS_ALLOWED',
        emailAllowed: 'EMAIL_ALLOWED',
        gender: 'GENDER',
        phone: 'PHONE',
        pk: 'PK',
        email: 'EMAIL',
        hashedEmail: 'HASHED_EMAIL',
        dateJoined: 'DATE_JOINED',
        lastLogin: 'LAST_LOGIN',
      }),
      attributes: keySelectorMapper(body.attributes, this.$user.ATTRIBUTES),
      extraData: keySelectorMapper(body, read(this.$user, 'EXTRA_DATA')),
    };
  }
}
