import { attributesOf, entryOf } from '@/framework/containers/widgets/content';
import type { ShopResponse } from '@/framework/core/http/request';

const TIERS = ['rose', 'silver', 'gold'] as const;
type Tier = (typeof TIERS)[number];

type ClubField = `${'top_text' | 'bottom_text' | 'advantage' | Tier}_${'title' | 'desc'}` | 'extra_text' | 'extra_text_2';
type ClubPicture = `${'mobile' | 'extra' | Tier}_image` | 'extra_image_2';

/** The editors' tool leaves empty paragraphs behind. */
const convertedText = (html: string | undefined) => html?.replaceAll('<p><br></p>', '');

export const loyaltyContentOf = (widget: ShopResponse) => {
  const attributes = attributesOf(widget);
  const banner = entryOf<'banner_text' | 'button_text', 'mobile_image'>(attributes.banner);
  const { fields, pictures } = entryOf<ClubField, ClubPicture>(attributes.loyalty_nilo_club);
  return {
    banner: { image: banner.pictures.mobile_image, text: banner.fields.banner_text, buttonText: banner.fields.button_text },
    programme: {
      image: pictures.mobile_image,
      topTitle: fields.top_text_title,
      topText: fields.top_text_desc,
      bottomTitle: fields.bottom_text_title,
      bottomText: fields.bottom_text_desc,
      advantageTitle: fields.advantage_title,
      advantageText: fields.advantage_desc,
    },
    tiers: TIERS.map((tier) => ({
      tier,
      title: fields[`${tier}_title`],
      image: pictures[`${tier}_image`],
      text: fields[`${tier}_desc`],
    })),
    extras: [
      { place: 1, image: pictures.extra_image, text: convertedText(fields.extra_text) },
      { place: 2, image: pictures.extra_image_2, text: convertedText(fields.extra_text_2) },
    ],
  };
};

export type LoyaltyContent = ReturnType<typeof loyaltyContentOf>;
