import { type ComponentProps } from 'react';
import { type ZedoVederaVuZivo } from '../../../consumer-app/home/ZedoVederaVuZivo';
import { writesWith } from '../../log';
import { picture } from '../../pictures';

export const homeZedoVederaVuZivoProps: ComponentProps<typeof ZedoVederaVuZivo> = {
  title: 'Our brands',
  data: [
    { name: 'tarvmont', title: 'Large rooms for long stays' },
    { name: 'tarvilo', title: 'A good night everywhere' },
    { name: 'tarvlane', title: 'Small houses in old streets' },
  ].map(({ name, title }) => ({
    icon: picture(`brand/${name}`),
    title,
    bullets: ['Breakfast', 'Fast internet', 'Check-in at noon'].map((text) => ({
      icon: picture('icon/check'),
      text,
    })),
  })),
  onPress: writesWith('tarv brands click'),
};
