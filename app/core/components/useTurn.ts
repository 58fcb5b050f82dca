/** Whether a dialog that wants to be open may be. Here several may. */
export const useTurn = (isWanted: boolean) => isWanted;
