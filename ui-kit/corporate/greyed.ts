import { createContext, useContext } from 'react';

/**
 * True inside a card that is greyed out. Cards are greyed out if they are sold out, cancelled or
 * rejected.
 */
export const Greyed = createContext(false);

export const useGreyed = () => useContext(Greyed);
