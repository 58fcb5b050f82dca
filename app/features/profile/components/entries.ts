import { type GlyphName } from '@tarvilo/ui-kit';
import { ImageConst } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { openTrips } from '#/core/navigation/openTrips';
import { ProfileEntryPoint } from '#/state/profile/constants';

interface Entry {
  icon: GlyphName | (() => number);
  open: () => void;
  /** True if only signed-in guests can open the page. Signed-out guests are asked to sign in. */
  needsGuest?: boolean;
}

const { navigate } = NavigationService;

/** Icon and page of each entry of the profile. */
export const entries: Record<string, Entry | undefined> = {
  [ProfileEntryPoint.PERSONAL_INFO]: {
    icon: 'account-outline',
    open: () => navigate(SCREENS.EDIT_PROFILE),
    needsGuest: true,
  },
  [ProfileEntryPoint.TRAVELLERS]: {
    icon: 'account-multiple-outline',
    open: () => navigate(SCREENS.TRAVELER),
    needsGuest: true,
  },
  [ProfileEntryPoint.GSTIN]: {
    icon: ImageConst.gstIcon,
    open: () => navigate(SCREENS.GSTIN),
    needsGuest: true,
  },
  [ProfileEntryPoint.WALLET]: {
    icon: ImageConst.walletIcon,
    open: () => navigate(SCREENS.WALLET),
  },
  [ProfileEntryPoint.TRIPS]: {
    icon: ImageConst.profileTripsIcon,
    open: openTrips,
  },
  [ProfileEntryPoint.REFER_AND_EARN]: {
    icon: ImageConst.referIcon,
    open: () => navigate(SCREENS.REFER_AND_EARN),
  },
  [ProfileEntryPoint.LOYALTY]: {
    icon: ImageConst.loyaltyIcon,
    open: () => navigate(SCREENS.MEMBERSHIP),
  },
  [ProfileEntryPoint.SCRATCH_CARDS]: {
    icon: 'text-box-multiple-outline',
    open: () => navigate(SCREENS.SCRATCH_CARD),
    needsGuest: true,
  },
  [ProfileEntryPoint.MORE]: {
    icon: 'help-circle-outline',
    open: () => navigate(SCREENS.HELP_AND_SUPPORT),
  },
};
