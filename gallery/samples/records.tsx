import * as uiKit from '@tarvilo/ui-kit';
import { type ComponentType } from 'react';
import { View } from 'react-native';
import * as consumer from '../../ui-kit/catalogue/samples/consumer';
import * as foundation from '../../ui-kit/catalogue/samples/foundation';
import { Color } from '../../ui-kit/theme/color';
import { type Samples } from '../sample';

const shortened: Partial<Record<string, string>> = {
  carouselProps: 'RenderCarousel',
  dashLineProps: 'DashedLine',
  placeholderProps: 'LoadingPlaceholder',
};

/** Coloured backgrounds for components with white text. */
const grounds: Partial<Record<string, string>> = { guestGreetingProps: Color.THEME_BLUE };

/** Returns the name of the component for a record, for example "Button" for "buttonProps". */
function componentOf(entry: string) {
  const name = entry.replace(/^home(?=[A-Z])/, '').replace(/Props$/, '');
  return shortened[entry] ?? name.charAt(0).toUpperCase() + name.slice(1);
}

/**
 * One sample for each record of the kit's sample data. The record contains the component's props.
 */
export const records: Samples = {
  ...draw(foundation, uiKit),
  ...draw(consumer, uiKit.ConsumerComps, 'consumerCompsData.'),
};

function draw(entries: object, components: object, prefix = ''): Samples {
  return Object.fromEntries(
    Object.entries(entries).map(([entry, record]) => {
      const Component = (components as Record<string, ComponentType<object>>)[componentOf(entry)]!;
      return [
        prefix + entry,
        () => (
          <View style={{ flex: 1, padding: 16, backgroundColor: grounds[entry] }}>
            <Component {...record} />
          </View>
        ),
      ];
    }),
  );
}
