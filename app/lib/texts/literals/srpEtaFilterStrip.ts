export const SRP_ETA_FILTER_STRIP = {
  SORT: 'Sort',
  POLICIES: 'Policies',
  LOCALITY: 'Locality',
};
