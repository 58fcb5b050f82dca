export const DISCOVER = {
  HEADER: 'Discover',
};
