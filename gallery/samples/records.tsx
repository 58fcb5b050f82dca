import * as uiKit from '@tarvilo/ui-kit';
import { type ComponentType } from 'react';
import { View } from 'react-native';
import * as foundation from '../../ui-kit/catalogue/samples/foundation';
import { type Samples } from '../sample';

const components = { ...uiKit } as unknown as Record<string, ComponentType<object>>;

const shortened: Partial<Record<string, string>> = {
  dashLineProps: 'DashedLine',
  placeholderProps: 'LoadingPlaceholder',
};

/** `buttonProps` feeds `Button`. */
const componentOf = (entry: string) =>
  shortened[entry] ?? entry.charAt(0).toUpperCase() + entry.slice(1).replace(/Props$/, '');

/** The records of the catalogue whose components are shown in states of their own elsewhere. */
export const records: Samples = Object.fromEntries(
  Object.entries(foundation).map(([entry, record]) => {
    const Component = components[componentOf(entry)]!;
    return [
      entry,
      () => (
        <View style={{ flex: 1, padding: 16 }}>
          <Component {...record} />
        </View>
      ),
    ];
  }),
);
