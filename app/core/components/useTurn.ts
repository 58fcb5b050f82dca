/** True when this dialog may open. Dialogs wait for each other only on iOS. */
export const useTurn = (isWanted: boolean) => isWanted;
