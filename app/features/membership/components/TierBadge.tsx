import { FImage } from '@tarvilo/ui-kit';
import { Color, ImageConst } from '#/core/constants';

const colors: Record<string, string | undefined> = Color.BADGE_COLOR;

/** Returns undefined for a tier that the app does not know. */
export const colorOfTier = (tierName?: string) => colors[tierName ?? ''];

interface TierBadgeProps {
  tierName?: string;
  width: number;
  height: number;
}

export function TierBadge({ tierName, width, height }: TierBadgeProps) {
  return (
    <FImage
      source={ImageConst.blueBadge()}
      width={width}
      height={height}
      tintColor={colorOfTier(tierName)}
    />
  );
}
