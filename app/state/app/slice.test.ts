import { appReducer, resetErrorInfo, updateErrorInfo } from './slice';

const defaults = {
  buttonText: 'Try again',
  errorCategory: 'FULL_SCREEN',
  errorImageType: 'SERVER_ERROR',
};

test('an error replaces the one before it whole', () => {
  const first = appReducer(undefined, updateErrorInfo({ errorTitle: 'Oops!', onScreen: 'Srp' }));
  expect(first.errorInfo).toEqual({ ...defaults, errorTitle: 'Oops!', onScreen: 'Srp' });

  const second = appReducer(first, updateErrorInfo({ errorMessage: 'No rooms', buttonText: 'OK' }));
  expect(second.errorInfo).toEqual({ ...defaults, errorMessage: 'No rooms', buttonText: 'OK' });

  const { errorInfo } = appReducer(second, resetErrorInfo());
  expect(errorInfo).toEqual({ ...defaults, errorTitle: '', errorMessage: '' });
});
