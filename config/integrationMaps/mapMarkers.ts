export const mapMarkers = {
  MARKERS: 'results',
  TITLE: 'name',
  DESCRIPTION: 'address',
  PHONE_NUMBER: 'phone_number',
  TOWNSHIP_NAME: 'township.name',
  TOWNSHIP_PK: 'township.pk',
  STORE_HOURS: 'store_hours',
  COORDINATES: { LATITUDE: 'latitude', LONGITUDE: 'longitude' },
  EXTRA_DATA: [],
} as const;
