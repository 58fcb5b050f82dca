import { DP } from '../../theme/dp';

/** Size of the large cards on the home screen, and of their placeholders while they load. */
export const claimCardSize = { width: 0.44 * DP.match_width, height: 175 };
