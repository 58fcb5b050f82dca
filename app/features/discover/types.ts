import { type ConsumerComps } from '@tarvilo/ui-kit';

interface ChipLink {
  name?: string;
  url?: string;
}

export interface ChipGroup {
  title?: string;
  data?: ChipLink[];
}

export interface DiscoverDetails {
  carouselBlogs?: ConsumerComps.BlogSection & { details?: ChipGroup[] };
  carouselWidget1?: ConsumerComps.BlogSection;
}

/** Where a story leads: to its page, or to whatever its link stands for. */
export enum TagsOption {
  WITH_TAGS = 'WITH_TAGS',
  WITHOUT_TAGS = 'WITHOUT_TAGS',
}
