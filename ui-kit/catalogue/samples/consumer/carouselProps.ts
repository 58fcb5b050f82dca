import { type ComponentProps } from 'react';
import { type RenderCarousel } from '../../../consumer-app/home/RenderCarousel';
import { writes, writesWith } from '../../log';

export const carouselProps: ComponentProps<typeof RenderCarousel> = {
  blogs: {
    title: 'Travel stories',
    link: { name: 'View More', url: 'https://www.example.com' },
    size: 'small/medium/large',
    data: [
      {
        image: 'image',
        url: 'url',
        title: 'Enigmatic Echoes',
        subTitle: 'Unraveling the Mysteries of Imagination',
        tags: ['Adventure', 'Unleashed'],
      },
      {
        image: 'image',
        url: 'url',
        title: 'Celestial Harmony',
        subTitle: 'Discovering the Melody of the Cosmos',
        tags: ['Cosmic', 'Exploration'],
      },
    ],
  },
  containerStyle: {},
  fnOpenTravelBlogs: writes('fnOpenTravelBlogs'),
  onTravelBlogPress: writesWith('onTravelBlogPress'),
};
