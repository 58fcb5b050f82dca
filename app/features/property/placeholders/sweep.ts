import { Color } from '#/core/constants';

/** The light that crosses the outlines of the page. */
export const sweep = {
  colors: [Color.GREY_EE, Color.GREY_DD, Color.GREY_EE],
  bandWidth: 120,
  duration: 700,
  delay: 10,
} as const;
