/*
 * Holds the fixed tree of subjects for messages to customer service, with Turkish and English
 * titles. Departments contain topics, and a topic may split once more into subtopics. The ids
 * follow the nesting: topic 11 lies in department 1, and 111 is a subtopic of 11.
 */
import { type Text, t } from '@/shop/values/text';

interface Entry {
  id: number;
  title: Text;
}

interface Topic extends Entry {
  /**
   * Set on topics that concern a particular order, such as 11 and 13. It is left out, not false,
   * on the others.
   */
  needsOrder?: true;
  subTopics?: Entry[];
}

/**
 * Keeps the tree short: a topic with extras spreads the result and adds its own keys beside it.
 */
const entry = (id: number, tr: string, en: string): Entry => ({ id, title: t(tr, en) });

/** What shoppers can write to customer service about. */
export const DEPARTMENTS: (Entry & { topics: Topic[] })[] = [
  {
    ...entry(1, 'Sipariş', 'Orders'),
    topics: [
      {
        ...entry(11, 'Siparişim gelmedi', 'My order has not arrived'),
        needsOrder: true,
        subTopics: [entry(111, 'Kargo gecikti', 'The parcel is late'), entry(112, 'Yanlış adres', 'Wrong address')],
      },
      entry(12, 'Genel soru', 'General question'),
      { ...entry(13, 'Fatura talebi', 'Invoice request'), needsOrder: true },
    ],
  },
  {
    ...entry(2, 'Üyelik', 'Membership'),
    topics: [
      {
        ...entry(21, 'Hesabım', 'My account'),
        subTopics: [
          entry(211, 'Giriş yapamıyorum', 'I cannot sign in'),
          entry(212, 'SMS kodu gelmiyor', 'The SMS code does not arrive'),
        ],
      },
      entry(22, 'Carvelle puanlarım', 'My Carvelle points'),
    ],
  },
  {
    ...entry(3, 'Mağazalar', 'Stores'),
    topics: [
      {
        ...entry(31, 'Mağaza deneyimim', 'My visit to a store'),
        subTopics: [entry(311, 'Teşekkür', 'Thanks'), entry(312, 'Şikâyet', 'Complaint')],
      },
      entry(32, 'Öneri', 'Suggestion'),
    ],
  },
];
