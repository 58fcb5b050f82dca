import { type ImageRequireSource } from 'react-native';

/**
 * Checks the types of a table of pictures. Each picture is a function, so that it is loaded when it
 * first renders and not at the start.
 */
export const pictureTable = <Name extends string>(
  pictures: Record<Name, () => ImageRequireSource>,
) => pictures;
