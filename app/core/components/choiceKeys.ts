/** Phones have ways of their own from one choice to the next. */
export const getTabStop = (_isStop: boolean) => ({});
export const getArrowKeys = (_steps: Record<string, number>) => ({});
