import { render, screen } from '@testing-library/react-native';
import { type ReactNode } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { FieldNote } from '../forms/FieldNote';
import { AnnounceLater } from './announcing';
import { FText } from './FText';

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
const said = () => announce.mock.calls.map(([text]) => text);
beforeEach(() => void announce.mockReset());

const hotel = <FText weight={700}>Pune</FText>;
const covered = true;

test.each<[string, [text: ReactNode, isCovered?: boolean][], string[]]>([
  ['appears, changes and disappears', [['Full'], ['Full'], ['Gone'], ['']], ['Full', 'Gone']],
  ['contains another text', [[['No hotels in ', hotel]]], ['No hotels in Pune']],
  ['was covered at first', [['Full', covered], ['Full'], ['Full', covered], ['Full']], ['Full']],
  [
    'has disappeared and come back below another page',
    [['Full'], ['', covered], ['Full', covered], ['Full']],
    ['Full', 'Full'],
  ],
])('screen readers on phones say each piece of news once: a text that %s', (_, steps, news) => {
  const draw = ([text, isCovered = false]: (typeof steps)[number]) => (
    <AnnounceLater isCovered={isCovered}>
      <FText role="alert">{text}</FText>
    </AnnounceLater>
  );
  render(draw(steps[0]!));
  steps.slice(1).forEach((step) => screen.rerender(draw(step)));
  expect(said()).toEqual(news);
});

test.each([
  // Android announces the text itself, because of `aria-live`.
  ['android', []],
  ['ios', ['Too short']],
] as const)('on %s, the app announces these errors at a field: %j', (os, news) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  const draw = (text: string) => (
    <FieldNote id="note" color="red">
      {text}
    </FieldNote>
  );
  render(draw('As in your passport'));
  screen.rerender(draw('Too short'));
  expect(said()).toEqual(news);
  platform.restore();
});
