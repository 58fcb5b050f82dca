import { useNavigation, useRoute } from '@react-navigation/native';
import { movesOf } from './ownRoute';

/**
 * Moves that act on the screen that asks for them: a link or a notification may have opened another
 * one on top while its request ran.
 */
export const useOwnRoute = () => movesOf(useRoute().key, useNavigation());
