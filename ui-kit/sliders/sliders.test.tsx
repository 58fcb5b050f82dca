import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { RangeSlider, type RangeSliderHandle } from './RangeSlider';
import { Slider } from './Slider';
import { type SliderProps } from './types';

// The track is 324 units wide and a thumb 24, so a thumb can move by 300: 25 units per step.
const price = { minLimit: 100, maxLimit: 700, granularity: 50, minValue: 200, maxValue: 600 };

beforeEach(() => jest.useFakeTimers());

const settle = () => act(() => jest.advanceTimersByTimeAsync(50));

async function layOut(width = 324) {
  const layout = { width };
  fireEvent(screen.getByLabelText('Maximum'), 'layout', { nativeEvent: { layout } });
  await settle();
}

async function drag(thumb: 'Minimum' | 'Maximum', ...distances: number[]) {
  const moves = distances.map((distance) => ({ absoluteX: 500 + distance }));
  fireGestureHandler(getByGestureTestId(thumb), [
    { state: State.BEGAN, absoluteX: 500 },
    ...[{}, ...moves].map((move) => ({ state: State.ACTIVE, ...move })),
    { state: State.END },
  ]);
  await settle();
}

async function show(props: Partial<SliderProps> = {}) {
  const onChange = jest.fn();
  render(<Slider {...price} {...props} onChange={onChange} />);
  await layOut();
  return onChange;
}

test('every movement reports the nearest steps, even if the other thumb is in the way', async () => {
  const onChange = await show();
  await drag('Maximum', -37);
  await drag('Minimum', 100, 200, 300);
  await drag('Maximum', 400);
  expect(onChange.mock.calls).toEqual([
    [200, 550],
    [400, 550],
    // The thumb stops 8 units before the other one.
    [500, 550],
    [500, 550],
    [500, 700],
  ]);
});

test('a single thumb stays a step above the lower value', async () => {
  const onChange = await show({ showSingleKnob: true });
  expect(screen.queryByLabelText('Minimum')).toBeNull();
  await drag('Maximum', -400);
  expect(onChange).toHaveBeenLastCalledWith(200, 250);
});

test('screen readers move a thumb in steps, and a new value resets it', async () => {
  const onChange = await show();
  const thumb = screen.getByLabelText('Maximum');
  fireEvent(thumb, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  await settle();
  expect(onChange).toHaveBeenLastCalledWith(200, 550);
  expect(thumb).toHaveAccessibilityValue({ min: 100, max: 700, now: 550 });

  screen.rerender(<Slider {...price} maxValue={400} onChange={onChange} />);
  await settle();
  expect(thumb).toHaveAccessibilityValue({ now: 400 });
});

test('a range slider shows its values, passes them to its ref and can be reset', async () => {
  const slider = createRef<RangeSliderHandle>();
  render(<RangeSlider {...price} ref={slider} valueFormatter={(value) => `₹${value}`} />);
  await layOut();
  await drag('Minimum', 50);
  await drag('Maximum', 100);
  expect(screen.getByText('₹300')).toBeVisible();
  expect(screen.getByText('₹700+')).toBeVisible();
  expect(slider.current?.data).toEqual({ ...price, minValue: 300, maxValue: 700 });

  // The user turns the phone, so the track gets wider.
  await layOut(624);
  expect(screen.getByLabelText('Minimum')).toHaveAccessibilityValue({ now: 300 });
  expect(screen.getByLabelText('Maximum')).toHaveAccessibilityValue({ now: 700 });

  screen.rerender(<RangeSlider {...price} ref={slider} minValue={250} maxValue={500} />);
  await settle();
  expect(screen.getByText('250')).toBeVisible();
  expect(screen.getByLabelText('Minimum')).toHaveAccessibilityValue({ now: 250 });
  expect(slider.current?.data).toEqual({ ...price, minValue: 250, maxValue: 500 });

  // A new limit resets the thumbs to the caller's values.
  await drag('Maximum', -50);
  screen.rerender(
    <RangeSlider {...price} ref={slider} minValue={250} maxValue={500} maxLimit={900} />,
  );
  await settle();
  expect(screen.getByText('500')).toBeVisible();
  expect(slider.current?.data).toEqual({ ...price, minValue: 250, maxValue: 500, maxLimit: 900 });

  screen.rerender(<RangeSlider {...price} ref={slider} valueFormatter={(value) => `₹${value}`} />);
  act(() => slider.current?.resetSlider());
  await settle();
  expect(screen.getByText('₹100')).toBeVisible();
  expect(slider.current?.data).toEqual({ ...price, minValue: 100, maxValue: 700 });
  expect(screen.getByLabelText('Minimum')).toHaveAccessibilityValue({ now: 100 });
});
