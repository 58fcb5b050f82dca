/*
 * Builds the gallery entries for the basic text, button and touchable components. Text weights and
 * button types are mapped from lists, one State block for each, so a new value in a list adds its
 * own block.
 */
import { Button, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { type Samples } from '../sample';
import { State } from '../State';

/**
 * The const assertion keeps the literal types, which the type prop can be checked against; a plain
 * array would widen them to string.
 */
const types = ['PRIMARY', 'SECONDARY', 'NO_COLOR'] as const;

export const ground: Samples = {
  FText: () => (
    <>
      {(['light', 'regular', 'medium', 'semiBold', 'bold'] as const).map((type) => (
        <State key={type} name={type}>
          <FText type={type} style={{ fontSize: 20 }}>
            Stay where the river turns
          </FText>
        </State>
      ))}
      <State name="Greyed out">
        <FText greyedOut>Sold out for these dates</FText>
      </State>
    </>
  ),

  Button: () =>
    types.map((type) => (
      <State key={type} name={type}>
        <Button type={type}>Book now</Button>
        <Button type={type} selected>
          Selected
        </Button>
        <Button type={type} disabled>
          Disabled
        </Button>
      </State>
    )),

  // The two differ only in activeOpacity, so the effect of leaving it out can be compared
  // directly.
  FTouchableOpacity: () => (
    <>
      <State name="As it is">
        <FTouchableOpacity accessibilityRole="button">
          <FText>Does not dim under the finger</FText>
        </FTouchableOpacity>
      </State>
      <State name="With an activeOpacity">
        <FTouchableOpacity accessibilityRole="button" activeOpacity={0.4}>
          <FText>Dims under the finger</FText>
        </FTouchableOpacity>
      </State>
    </>
  ),
};
