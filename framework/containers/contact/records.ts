export interface SubTopic {
  label: string;
  value: number;
}

export interface Topic extends SubTopic {
  /** The message has to name one of the shopper's orders. */
  isOrderNeeded: boolean;
  sub_topics: SubTopic[];
}

/** A department of the customer service. */
export interface ContactSubject extends Omit<Topic, 'sub_topics'> {
  /** Its topics. */
  subject: Topic[];
  extraData: object;
}

/** A message as the shop takes it. `subject` is the topic's key once more. */
export interface ContactForm {
  email: string;
  first_name: string;
  last_name: string;
  message: string;
  main_category_id?: number | '';
  topic_id?: number | '';
  order?: number | '';
  subtopic_id?: number | '';
  subject?: number | '';
  phone: string;
  /** Absent until the box is touched. */
  confirm?: boolean;
}
