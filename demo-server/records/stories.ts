/*
 * Presents the travel stories as a section of cards, each with the picture of its city and links
 * that start with the request's address.
 */
import { type ApiRequest } from '../http/request';
import { stories } from '../world/stories';
import { pictureAddress } from './pictures';

export const storySection = (request: ApiRequest) => ({
  title: 'Travel stories',
  link: { name: 'All stories', url: `${request.address}/stories` },
  size: 'MEDIUM',
  data: stories.map(({ slug, title, author, city, tags }) => ({
    image: pictureAddress(request, `city/${city}.svg`),
    url: `${request.address}/stories/${slug}`,
    title,
    subTitle: `By ${author}`,
    tags,
  })),
});
