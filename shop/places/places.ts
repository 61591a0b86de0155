/*
 * Holds the countries, cities, townships and districts that addresses are chosen from. One nested
 * table is flattened into separate lists at load, and every place points to the one above it
 * through parentPk. Numbers of townships and districts are not written down but computed from
 * their position in the table.
 */
import { type Text, t } from '@/shop/values/text';

/**
 * Name is a translated Text for countries, while cities, townships and districts use the plain
 * string.
 */
export interface Place<Name = string> {
  pk: number;
  name: Name;
  /**
   * Null only at the top level, for countries; otherwise the pk of a place in the list one level
   * up.
   */
  parentPk: number | null;
}

export const COUNTRIES: Place<Text>[] = [
  { pk: 1, name: t('Türkiye'), parentPk: null },
  { pk: 2, name: t('Almanya', 'Germany'), parentPk: null },
];

/** Townships and districts are numbered after their parent: 34, 3401, 340101. */
// biome-ignore format: one city a block
const TABLE: [pk: number, name: string, country: number, townships: Record<string, string>][] = [
  [34, 'İstanbul', 1, {
    Şişli: 'Esentepe, Teşvikiye, Mecidiyeköy', Kadıköy: 'Caferağa, Caddebostan, Göztepe, Suadiye', Beşiktaş: 'Levent, Bebek, Sinanpaşa',
    Üsküdar: 'Acıbadem, Kuzguncuk, Çengelköy', Bakırköy: 'Ataköy, Yeşilköy, Zeytinlik', Beyoğlu: 'Cihangir, Asmalımescit, Tomtom', Adalar: '',
  }],
  [6, 'Ankara', 1, {
    Çankaya: 'Kızılay, Bahçelievler, Kavaklıdere', Yenimahalle: 'Batıkent, Demetevler, Ostim',
    Keçiören: 'Etlik, Aktepe, Kalaba', Etimesgut: 'Eryaman, Bağlıca, Elvan',
  }],
  [35, 'İzmir', 1, {
    Konak: 'Alsancak, Göztepe, Güzelyalı', Karşıyaka: 'Bostanlı, Mavişehir, Alaybey',
    Bornova: 'Erzene, Kazımdirik, Evka 3', Çeşme: 'Alaçatı, Ilıca, Dalyan',
  }],
  [16, 'Bursa', 1, {
    Nilüfer: 'Görükle, İhsaniye, Özlüce', Osmangazi: 'Çekirge, Altıparmak, Soğanlı',
    Yıldırım: 'Yeşil, Emirsultan, Cumalıkızık', Mudanya: 'Güzelyalı, Tirilye, Halitpaşa',
  }],
  [7, 'Antalya', 1, {
    Muratpaşa: 'Fener, Şirinyalı, Meltem', Konyaaltı: 'Liman, Hurma, Arapsuyu',
    Kepez: 'Varsak, Gülveren, Kültür', Alanya: 'Oba, Mahmutlar, Saray',
  }],
  [1, 'Adana', 1, {
    Seyhan: 'Reşatbey, Cemalpaşa, Kurtuluş', Çukurova: 'Güzelyalı, Toros, Huzurevleri',
    Yüreğir: 'Kışla, Sinanpaşa, Yavuzlar', Sarıçam: 'Balcalı, İncirlik, Beyceli',
  }],
  [17, 'Çanakkale', 1, {
    Merkez: 'Barbaros, Cevatpaşa, Esenler', Gelibolu: 'Camiikebir, Hocahamza, Yazıcızade',
    Biga: 'Hamdibey, İstiklal, Sakarya', Ayvacık: 'Fatih, Hamdibey, Ümmühan',
  }],
  [26, 'Eskişehir', 1, {
    Odunpazarı: 'Akarbaşı, Vişnelik, Büyükdere', Tepebaşı: 'Bahçelievler, Hoşnudiye, Batıkent',
    Sivrihisar: 'Camiikebir, Kurşunlu, Yenice', Çifteler: 'Adalet, Erbap, Sakarya',
  }],
  [63, 'Şanlıurfa', 1, {
    Haliliye: 'Bahçelievler, Yenişehir, Sırrın', Karaköprü: 'Atakent, Akbayır, Narlıkuyu',
    Eyyübiye: 'Akabe, Batıkent, Yenice', Birecik: 'Meydan, Sancak, Saha',
  }],
  [100, 'Berlin', 2, {
    Mitte: 'Moabit, Tiergarten, Wedding', Pankow: 'Buch, Prenzlauer Berg, Weißensee',
    Neukölln: 'Britz, Buckow, Rudow', Spandau: 'Gatow, Kladow, Staaken',
  }],
];

/**
 * Appends a two-digit position, counted from 1, to the parent's number: Çankaya, first in Ankara
 * (6), gets 601, and its first district Kızılay gets 60101. This has room for 99 children. A
 * hundred and first under 34 would get 3501, the number of the first township of 35.
 */
const within = (parentPk: number, name: string, index: number): Place => ({ pk: parentPk * 100 + index + 1, name, parentPk });

/**
 * The position is the order in which the townships are written in the table. Inserting one in the
 * middle renumbers those after it and their districts, so stored numbers would then point to other
 * places; add new ones at the end. The districts stay beside their township as text until they are
 * split below.
 */
const townships = TABLE.flatMap(([cityPk, , , rows]) =>
  Object.entries(rows).map(([name, districts], index) => ({ place: within(cityPk, name, index), districts })),
);

/**
 * Cities keep the number given in the table, and its third column, the country's pk, becomes their
 * parent: Berlin has 2, for Germany.
 */
export const CITIES = TABLE.map(([pk, name, parentPk]): Place => ({ pk, name, parentPk }));
export const TOWNSHIPS = townships.map(({ place }) => place);
/**
 * Names repeat between townships, as Göztepe does in Kadıköy and Konak, so a district is told
 * apart by its pk and not by its name. Splitting an empty text gives one empty name; it is
 * filtered out before numbering, so Adalar (3407) has no districts.
 */
export const DISTRICTS = townships.flatMap(({ place, districts }) =>
  districts
    .split(', ')
    .filter(Boolean)
    .map((name, index) => within(place.pk, name, index)),
);
