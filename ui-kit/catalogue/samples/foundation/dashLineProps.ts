import { type DashedLineProps } from '../../../separators/DashedLine';

export const dashLineProps: DashedLineProps = { dashSize: 6, dashWidth: 1, dashColor: 'black' };
