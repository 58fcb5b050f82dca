import { type ImageRequireSource } from 'react-native';

/** Checks names and types. A picture is looked up when it is drawn, so a table costs no start time. */
export const pictureTable = <Name extends string>(
  pictures: Record<Name, () => ImageRequireSource>,
) => pictures;
