import { startWindow } from '@/framework/ui/tokens';

const imageContainerSize = startWindow.width - 30;

export const CampaignCardMetrics = { imageContainerSize, imageWidth: imageContainerSize / 2 - 20 };

/** The height of the detail modal when its description is long. */
export const modalMaxHeight = startWindow.width;
