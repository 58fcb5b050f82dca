/** Only browsers need these props. On phones, the system itself moves the focus between choices. */
export const getTabStop = (_isStop: boolean) => ({});
export const getArrowKeys = (_steps: Record<string, number>) => ({});
