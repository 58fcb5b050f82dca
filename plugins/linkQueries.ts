import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Lets the app ask Android whether an app for these URL schemes is installed. */
const withLinkQueries: ConfigPlugin<string[]> = (config, schemes) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const [queries = {}] = manifest.queries;
    const intents = queries.intent ?? [];
    const isThere = (scheme: string) =>
      intents.some(({ data }) => data?.some(({ $ }) => $['android:scheme'] === scheme));
    queries.intent = [...intents, ...schemes.filter((scheme) => !isThere(scheme)).map(viewing)];
    manifest.queries = [queries];
    return project;
  });

export default withLinkQueries;

const viewing = (scheme: string) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});
