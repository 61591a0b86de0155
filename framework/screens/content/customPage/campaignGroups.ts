import { entryOf, type Fields, listOf } from '@/framework/containers/widgets/content';
import { toDate } from '@/framework/core/formatting/dates';
import type { ShopResponse } from '@/framework/core/http/request';

type CampaignField =
  | 'group_title'
  | `${'start' | 'end'}_date`
  | `${'title' | 'description' | 'button_text'}${'' | '_color'}`
  | `${'next_button' | 'button'}_color`
  | 'button_link'
  /** Where the link leads: a route name, or "Linking" for outside the app. */
  | 'checked';

export type Campaign = Fields<CampaignField | 'image'> & { place: number };

export interface CampaignGroup {
  key: string;
  title?: string;
  /** Those that are running and have a picture. */
  campaigns: Campaign[];
}

/** Every comparison with NaN is false, so a time that can't be read hides nothing. */
const timeOf = (date: string) => toDate(date)?.getTime() ?? Number.NaN;

const isRunning = ({ start_date, end_date }: Campaign, now: number) => {
  if (!start_date || !end_date) return true;
  const [start, end] = [timeOf(start_date), timeOf(end_date)];
  return !(end <= start || start >= now || end <= now);
};

/** Groups with whole-number keys come first, rising; the others as they first appear. */
export const campaignGroupsOf = (widget: ShopResponse): CampaignGroup[] => {
  // The shop's clock decides: the phone's may be wrong.
  const now = timeOf(String(widget.headers.date));
  const groups = new Map<string, CampaignGroup>();

  for (const [place, item] of listOf(widget, 'campaigns').entries()) {
    const { fields, pictures } = entryOf<CampaignField, 'image'>(item);
    const campaign = { ...fields, image: pictures.image, place };
    const key = String(item?.value?.group_key ?? '');
    const group = groups.get(key) ?? { key, title: campaign.group_title, campaigns: [] };
    if (campaign.image && isRunning(campaign, now)) group.campaigns.push(campaign);
    groups.set(key, group);
  }
  return Object.values(Object.fromEntries(groups));
};
