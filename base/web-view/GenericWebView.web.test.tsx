/*
 * Renders the browser version and fires the iframe's load event by hand, with a made-up document.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType } from 'react';
import { GenericWebView } from './GenericWebView';

/**
 * The query accepts a tag name when it runs, but its type asks for a component.
 */
const Frame = 'iframe' as unknown as ComponentType;
const Waiting = () => null;

test.each([
  ['of this site reports its title', { title: 'FAQs', URL: 'http://localhost/faqs' }, ['FAQs']],
  ['of another site reports nothing', null, []],
])('a page %s once it has loaded', (_, contentDocument, titles) => {
  const told: string[] = [];
  render(
    <GenericWebView
      source={{ uri: 'http://localhost/faqs' }}
      renderLoading={() => <Waiting />}
      onMessage={({ nativeEvent }) => told.push(nativeEvent.data)}
    />,
  );
  expect(screen.UNSAFE_queryByType(Waiting)).not.toBeNull();

  // A null document is what the browser gives for a page of another site. The loading view must
  // disappear in that case too.
  fireEvent(screen.UNSAFE_getByType(Frame), 'load', { currentTarget: { contentDocument } });

  expect(screen.UNSAFE_queryByType(Waiting)).toBeNull();
  expect(told).toEqual(titles);
});
