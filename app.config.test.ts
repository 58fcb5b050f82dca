import { deepLinkRegex, isDeepLink, pageLinks } from '#/core/navigation/linkPatterns';
import { appPaths } from './app.config';

test('Android opens the links that the app has pages for, and no others', () => {
  expect(appPaths.filter((path) => !isDeepLink(path))).toEqual([]);

  // Links to hotels begin like links to their city. The other two only open the home page.
  const { pdpRegex, notificationsRegex, shareSheetRegex, ...patterns } = deepLinkRegex;
  const links = [...Object.values(patterns), ...Object.keys(pageLinks)];
  expect(links.filter((link) => !appPaths.some((path) => path.match(link)))).toEqual([]);
});
