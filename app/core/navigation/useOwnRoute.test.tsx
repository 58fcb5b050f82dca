import { act } from '@testing-library/react-native';
import { navigationRef } from './navigationRef';
import { NavigationService } from './NavigationService';
import { ownRoute } from './ownRoute';
import { type ScreenName, SCREENS } from './routes';
import { openApp } from './testApp';
import { useOwnRoute } from './useOwnRoute';

const { REFER_AND_EARN, REFERRAL_SIGN_UP, WALLET } = SCREENS;
const shown = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const open = (name: ScreenName) => act(() => NavigationService.navigate(name as typeof WALLET));

test.each<[string, ScreenName[], ScreenName[]]>([
  ['opens the new screen instead', [REFERRAL_SIGN_UP], [REFER_AND_EARN]],
  [
    'goes back to the new screen if that is open already',
    [REFER_AND_EARN, REFERRAL_SIGN_UP],
    [REFER_AND_EARN],
  ],
  ['leaves a page on top alone', [REFERRAL_SIGN_UP, WALLET], [REFER_AND_EARN, WALLET]],
])('replacing a screen from its own code %s', (_, opened, left) => {
  let own: ReturnType<typeof useOwnRoute> | undefined;
  function SignUp() {
    own = useOwnRoute();
    return null;
  }
  openApp({ [REFERRAL_SIGN_UP]: SignUp });
  opened.forEach(open);
  act(() => own?.replace(REFER_AND_EARN));
  expect(shown()).toEqual([SCREENS.HOME, ...left]);
});

test.each<[string, ScreenName[], ScreenName[]]>([
  ['opens the new screen instead', [REFERRAL_SIGN_UP], [REFER_AND_EARN]],
  ['leaves a page on top alone', [REFERRAL_SIGN_UP, WALLET], [REFER_AND_EARN, WALLET]],
  ['does nothing once its page is closed', [WALLET], [WALLET]],
])('replacing a screen from a saga %s', (_, opened, left) => {
  openApp();
  opened.forEach(open);
  act(() => ownRoute(REFERRAL_SIGN_UP).replace(REFER_AND_EARN));
  expect(shown()).toEqual([SCREENS.HOME, ...left]);
});
