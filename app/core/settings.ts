import { demoHost } from './demoHost';

/** What differs from build to build. The values come from the environment, see `.env.example`. */
export const settings = {
  apiHost: process.env.EXPO_PUBLIC_API_HOST || demoHost(),
};
