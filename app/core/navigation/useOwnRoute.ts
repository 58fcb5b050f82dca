import { useNavigation, useRoute } from '@react-navigation/native';
import { movesOf } from './ownRoute';

/**
 * Navigation actions for the screen that calls this. While its request runs, a link or a
 * notification may open another screen on top, which they leave alone.
 */
export const useOwnRoute = () => movesOf(useRoute().key, useNavigation());
