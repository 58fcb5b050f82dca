import { appConstants } from './appConstants';
import { stringLiterals } from './stringLiterals';

export const Strings = { ...appConstants, ...stringLiterals };
