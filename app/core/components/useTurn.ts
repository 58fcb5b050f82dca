/** True when this dialog may open. Only on iOS do dialogs wait for each other. */
export const useTurn = (isWanted: boolean) => isWanted;
