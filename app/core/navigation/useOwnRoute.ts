import { useNavigation, useRoute } from '@react-navigation/native';
import { movesOf } from './ownRoute';

/**
 * Navigation actions for the calling screen only. They do not affect a screen that a link or a
 * notification has opened on top in the meantime.
 */
export const useOwnRoute = () => movesOf(useRoute().key, useNavigation());
