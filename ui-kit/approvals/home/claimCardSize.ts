import { DP } from '../../theme/dp';

/** Of the large cards on the home screen, and of the blocks that stand for them. */
export const claimCardSize = { width: 0.44 * DP.match_width, height: 175 };
