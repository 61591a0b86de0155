/** The carrier's page has something to show only once the parcel has a number. */
export const trackingUrlOf = ({ trackingUrl, trackingNumber }: { trackingUrl?: string; trackingNumber?: string }) =>
  (trackingNumber && trackingUrl) || undefined;
