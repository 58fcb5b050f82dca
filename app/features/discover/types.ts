import { type Fitted, needed, text } from '#/lib/api/fit';

const story = { image: text, url: text, title: text, subTitle: text, tags: [text] };

const stories = {
  title: text,
  /** Link to all stories. */
  link: { name: text, url: text },
  size: text,
  data: [story],
};

const links = { title: text, data: [{ name: text, url: text }] };

export const discovery = {
  carouselBlogs: needed({ ...stories, details: [links] }),
  carouselWidget1: stories,
};

export type LinkGroup = Fitted<typeof links>;
export type DiscoverDetails = Fitted<typeof discovery>;
