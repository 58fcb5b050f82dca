/** Needed in browsers only: phones have their own ways to move between choices. */
export const getTabStop = (_isStop: boolean) => ({});
export const getArrowKeys = (_steps: Record<string, number>) => ({});
