import { NativeModules } from 'react-native';
import { demoHost } from './demoHost';

test.each([
  ['http://192.168.1.4:8081/index.bundle?platform=android&dev=true', 'http://192.168.1.4:8081'],
  ['assets://index.android.bundle', ''],
  ['file:///var/containers/Tarvilo.app/main.jsbundle', ''],
])('an app with its script from %s has its demo server at "%s"', (scriptURL, host) => {
  jest.spyOn(NativeModules.SourceCode, 'getConstants').mockReturnValue({ scriptURL });
  expect(demoHost()).toBe(host);
});
