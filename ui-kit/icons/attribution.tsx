/*
 * Draws the attribution picture as a pattern that fills a rectangle, with both ids built from the
 * one `icon` passes to `draw`.
 */
import { type ComponentType, type PropsWithChildren } from 'react';
import { Defs, Image, Pattern, Rect, Use } from 'react-native-svg';
import { ATTRIBUTION_PICTURE } from './attributionPicture';
import { icon } from './icon';

/** The browser version of `Defs` lacks `children` in its type. */
const Definitions = Defs as ComponentType<PropsWithChildren>;

export const PoweredByGoogle = icon({
  width: 92,
  height: 13,
  // The pattern counts in fractions of the rectangle: 600 * 0.00167 and 82 * 0.0122 are both about
  // 1.
  draw: (_, id) => (
    <>
      <Rect width={92} height={12.581} fill={`url(#${id})`} />
      <Definitions>
        <Pattern id={id} patternContentUnits="objectBoundingBox" width={1} height={1}>
          <Use href={`#${id}picture`} transform="scale(0.00167 0.0122)" />
        </Pattern>
        <Image id={`${id}picture`} width={600} height={82} href={ATTRIBUTION_PICTURE} />
      </Definitions>
    </>
  ),
});
