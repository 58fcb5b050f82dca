import { configure } from '@testing-library/react-native';

// A busy machine can take seconds to load and draw a page for the first time.
configure({ asyncUtilTimeout: 10_000 });
jest.setTimeout(30_000);
