import { keySelectorMapper, readFields, readList } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { ContactSubject, Topic } from './records';

/** Departments, topics and sub-topics name their fields alike. */
const CHOICE = { label: 'SUBJECT_TEXT', value: 'SUBJECT_VALUE' } as const;
const SUBJECT = { ...CHOICE, isOrderNeeded: 'IS_ORDER_NEEDED' } as const;

export class ContactMappers {
  protected readonly $contact = ServiceContainer.get('integrationMaps').contact;

  contactMapper(body: Json) {
    return { subjects: this.subjectMapper(body) };
  }

  subjectMapper(list: Json[]): ContactSubject[] {
    return list.map((subject) => ({
      ...readFields(subject, this.$contact, SUBJECT),
      subject: this.topicMapper(readList(subject, this.$contact.TOPICS)),
      extraData: keySelectorMapper(subject, this.$contact.EXTRA_DATA),
    }));
  }

  topicMapper(list: Json[]): Topic[] {
    return list.map((topic) => ({
      ...readFields(topic, this.$contact, SUBJECT),
      sub_topics: readList(topic, this.$contact.SUB_TOPICS).map((subTopic) => readFields(subTopic, this.$contact, CHOICE)),
    }));
  }
}
